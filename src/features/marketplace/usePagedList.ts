import {useState} from 'react';

interface RequestedPage<Query> {
  query: Query;
  page: number;
  /** The length of the list before this page was added. */
  length: number;
}

interface Pages<Query> {
  /** The number of items that have been fetched. */
  length: number;
  isLoading: boolean;
  request: (query: Query, page: number) => void;
}

/** Requests a list page by page, until a page adds no items. */
export function usePagedList<Query>({length, isLoading, request}: Pages<Query>) {
  const [requested, setRequested] = useState<RequestedPage<Query> | null>(null);

  function requestPage(page: RequestedPage<Query>) {
    setRequested(page);
    request(page.query, page.page);
  }

  return {
    /** The current query. Undefined until the first page is requested. */
    query: requested?.query,
    start: (query: Query) => requestPage({query, page: 1, length: 0}),
    loadMore() {
      if (requested && !isLoading && length > requested.length) {
        requestPage({query: requested.query, page: requested.page + 1, length});
      }
    },
    retry: () => requested && requestPage(requested),
    stop: () => setRequested(null),
  };
}
