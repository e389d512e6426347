import {settings} from '#/platform/settings';
import {isEmailAddress} from './isEmailAddress';

/** Common misspellings of e-mail providers, with the correct names. */
const MISSPELT_PROVIDERS = new Map([
  ['gmial', 'gmail'],
  ['gnail', 'gmail'],
  ['gmaill', 'gmail'],
  ['gnial', 'gmail'],
  ['yaho', 'yahoo'],
  ['yaoo', 'yahoo'],
  ['yahooo', 'yahoo'],
  ['yhaoo', 'yahoo'],
  ['hotmai', 'hotmail'],
  ['hotmiall', 'hotmail'],
  ['hotmaill', 'hotmail'],
  ['hotmall', 'hotmail'],
]);
const MISSPELT_ENDINGS = new Map([
  ['cm', 'com'],
  ['nt', 'net'],
]);
/** A domain that starts with two of these labels is misspelt, such as "gmail.co". */
const INCOMPATIBLE_LABELS = new Set(['hotmail', 'yahoo', 'gmail', 'co']);

const getFirstTwoLabels = (domain: string) => domain.split('.').slice(0, 2);

/** Returns Tavu's own domain, where no user has a mailbox. */
const getOwnDomain = () => settings.supportEmailAddress.replace(/^.*@/, '');

/**
 * Returns whether the domain of a valid e-mail address seems to be spelt correctly. Users often mistype the
 * large providers, and would then never receive our messages.
 */
export function validateEmailSpelling(emailAddress: string): boolean {
  const [name = '', ending = ''] = getFirstTwoLabels(emailAddress.split('@')[1] ?? '');
  return !(
    MISSPELT_PROVIDERS.has(name) ||
    MISSPELT_ENDINGS.has(ending) ||
    `${name}.${ending}` === getFirstTwoLabels(getOwnDomain()).join('.') ||
    (INCOMPATIBLE_LABELS.has(name) && INCOMPATIBLE_LABELS.has(ending))
  );
}

/** Returns the probable correction of a misspelt e-mail address, or null if there is none. */
export function suggestEmailAddress(emailAddress: string): string | null {
  // Spanish keyboards insert accents into names, but e-mail addresses have none.
  const unaccented = emailAddress.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
  const [localPart = '', domain = ''] = unaccented.split('@');
  const [name = '', ending = '', ...rest] = domain.split('.');
  const provider = MISSPELT_PROVIDERS.get(name) ?? name;
  const isCutShort = INCOMPATIBLE_LABELS.has(provider) && ending === 'co' && rest.length === 0;
  const intendedEnding = isCutShort ? 'com' : (MISSPELT_ENDINGS.get(ending) ?? ending);
  const suggestion = `${localPart}@${[provider, intendedEnding, ...rest].join('.')}`;
  const isBetter = suggestion !== emailAddress && isEmailAddress(suggestion);
  return isBetter && validateEmailSpelling(suggestion) ? suggestion : null;
}
