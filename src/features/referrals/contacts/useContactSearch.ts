import {startTransition, useEffect, useMemo, useRef, useState} from 'react';
import {useSelector} from 'react-redux';
import type {ReferralContactRecord} from '#/api/types/referrals';
import type {RootState} from '#/core/state';
import {normalizeText} from '#/localisation/typedText';
import {findContacts} from './findContacts';

const PAUSE_MS = 450;
const MIN_LENGTH = 2;
const FIRST_PAGE = 20;

interface Found {
  query: string;
  contacts: ReferralContactRecord[];
}

export type ContactSearch = ReturnType<typeof useContactSearch>;

/**
 * The contacts page by page or, while searching, all matches. `pageSize` is how many are added near
 * the end of the list. Rendering them doesn't block typing.
 */
export function useContactSearch(pageSize: number) {
  const contacts = useSelector(({referral}: RootState) => referral.contacts);
  const [query, setQuery] = useState('');
  const [found, setFound] = useState<Found | null>(null);
  const [limit, setLimit] = useState(FIRST_PAGE);

  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  function setSearch(words: string) {
    const typed = normalizeText(words);
    clearTimeout(pause.current);
    // A single letter would find nearly everybody: what is listed stays.
    if (typed === '' || typed.length >= MIN_LENGTH) {
      pause.current = setTimeout(() => setQuery(typed), typed ? PAUSE_MS : 0);
    }
  }

  useEffect(() => {
    let isWanted = true;
    const show = (result: Found | null) => isWanted && startTransition(() => setFound(result));
    if (query) {
      findContacts(contacts, query, () => isWanted).then(matches =>
        show({query, contacts: matches}),
      );
    } else {
      show(null);
    }
    return () => {
      isWanted = false;
    };
  }, [contacts, query]);

  const page = useMemo(() => contacts.slice(0, limit), [contacts, limit]);
  const isPageFull = page.length === limit;
  return {
    setSearch,
    isSearching: found !== null,
    shown: found?.contacts ?? page,
    /** What was searched without finding anybody. */
    missing: found?.contacts.length === 0 ? found.query : '',
    isPageFull,
    showMore() {
      if (!found && isPageFull) {
        setLimit(Math.min(limit + pageSize, contacts.length));
      }
    },
  };
}
