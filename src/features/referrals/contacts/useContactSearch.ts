import {startTransition, useEffect, useMemo, useRef, useState} from 'react';
import {useSelector} from 'react-redux';
import type {ReferralContactRecord} from '#/api/types/referrals';
import type {RootState} from '#/core/state';
import {normalizeText} from '#/localisation/typedText';
import {findContacts} from './findContacts';

const PAUSE_MS = 450;
const MIN_LENGTH = 2;
const FIRST_PAGE = 20;

interface SearchResult {
  query: string;
  contacts: ReferralContactRecord[];
}

export type ContactSearch = ReturnType<typeof useContactSearch>;

/**
 * Returns the contacts for a list with a search field. During a search, these are all matches. Otherwise,
 * `pageSize` more contacts are added whenever the user nears the end of the list.
 */
export function useContactSearch(pageSize: number) {
  const contacts = useSelector(({referral}: RootState) => referral.contacts);
  const [query, setQuery] = useState('');
  const [found, setFound] = useState<SearchResult | null>(null);
  const [limit, setLimit] = useState(FIRST_PAGE);

  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  function setSearch(text: string) {
    const newQuery = normalizeText(text);
    clearTimeout(pause.current);
    // A single letter would match nearly every contact, so the list stays as it is.
    if (newQuery === '' || newQuery.length >= MIN_LENGTH) {
      pause.current = setTimeout(() => setQuery(newQuery), newQuery ? PAUSE_MS : 0);
    }
  }

  useEffect(() => {
    let isCurrent = true;
    const show = (result: SearchResult | null) =>
      isCurrent && startTransition(() => setFound(result));
    if (query) {
      findContacts(contacts, query, () => isCurrent).then(matches =>
        show({query, contacts: matches}),
      );
    } else {
      show(null);
    }
    return () => {
      isCurrent = false;
    };
  }, [contacts, query]);

  const page = useMemo(() => contacts.slice(0, limit), [contacts, limit]);
  const isPageFull = page.length === limit;
  return {
    setSearch,
    isSearching: found !== null,
    shown: found?.contacts ?? page,
    /** The text that the user has searched for, if no contact matches it. */
    textWithoutResults: found?.contacts.length === 0 ? found.query : '',
    isPageFull,
    showMore() {
      if (!found && isPageFull) {
        setLimit(Math.min(limit + pageSize, contacts.length));
      }
    },
  };
}
