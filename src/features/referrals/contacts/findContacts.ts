import fuzzysort from 'fuzzysort';
import type {ReferralContactRecord} from '#/api/types/referrals';
import {readPhoneNumber} from '#/localisation/phoneNumber';
import {wait} from '#/theme/wait';
import {clearnPhoneNumber} from '../addressBook';

/** The lowest score at which a contact counts as a match. The best score is 0. */
const LOWEST_SCORE = -1000;
/**
 * The search runs in steps of this length, so that the keyboard stays responsive. Searching thousands of
 * contacts takes a second on slow phones.
 */
const STEP_MS = 8;

interface Searchable {
  texts: Fuzzysort.Prepared[];
  digits: string;
}

const searchableContacts = new WeakMap<ReferralContactRecord, Searchable>();

/** Removes accents and capitals, so that "hector" finds "Héctor". */
const simplify = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

function makeSearchable(contact: ReferralContactRecord): Searchable {
  const {label, phoneNumber, title} = contact;
  const searchable = {
    texts: [title, label, phoneNumber]
      .filter(Boolean)
      .map(text => fuzzysort.prepare(simplify(text))),
    digits: clearnPhoneNumber(phoneNumber),
  };
  searchableContacts.set(contact, searchable);
  return searchable;
}

const isSimilar = (query: string, text: Fuzzysort.Prepared) =>
  text.target.includes(query) ||
  (fuzzysort.single(query, text)?.score ?? Number.NEGATIVE_INFINITY) >= LOWEST_SCORE;

/**
 * Returns the contacts whose name, label or number is similar to the query, in the order of the list. Stops
 * as soon as `isCurrent` returns false.
 */
export async function findContacts(
  contacts: ReferralContactRecord[],
  query: string,
  isCurrent: () => boolean,
): Promise<ReferralContactRecord[]> {
  const text = simplify(query);
  const digits = /^[\d\s()+.-]+$/.test(query)
    ? (readPhoneNumber(query).national ?? clearnPhoneNumber(query))
    : '';
  const found: ReferralContactRecord[] = [];
  let stepEnd = performance.now() + STEP_MS;
  for (const contact of contacts) {
    if (performance.now() > stepEnd) {
      await wait(0);
      if (!isCurrent()) {
        break;
      }
      stepEnd = performance.now() + STEP_MS;
    }
    const searchable = searchableContacts.get(contact) ?? makeSearchable(contact);
    if (
      (digits && searchable.digits.includes(digits)) ||
      searchable.texts.some(other => isSimilar(text, other))
    ) {
      found.push(contact);
    }
  }
  return found;
}
