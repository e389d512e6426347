import {useState} from 'react';

interface AskedPage<Query> {
  query: Query;
  page: number;
  /** The number of items before this page. */
  length: number;
}

interface Pages<Query> {
  /** The number of items in the list. */
  length: number;
  isLoading: boolean;
  request: (query: Query, page: number) => void;
}

/** Requests a list page by page, until a page adds nothing new. */
export function usePagedList<Query>({length, isLoading, request}: Pages<Query>) {
  const [asked, setAsked] = useState<AskedPage<Query> | null>(null);

  function ask(page: AskedPage<Query>) {
    setAsked(page);
    request(page.query, page.page);
  }

  return {
    /** The current query. Undefined until the first page is requested. */
    query: asked?.query,
    start: (query: Query) => ask({query, page: 1, length: 0}),
    goOn() {
      if (asked && !isLoading && length > asked.length) {
        ask({query: asked.query, page: asked.page + 1, length});
      }
    },
    retry: () => asked && ask(asked),
    stop: () => setAsked(null),
  };
}
