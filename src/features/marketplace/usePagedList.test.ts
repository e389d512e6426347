import {act, renderHook} from '@testing-library/react';
import {usePagedList} from './usePagedList';

test('a list requests pages until a page adds no items, and starts again for a new query', () => {
  const request = jest.fn();
  const {result, rerender} = renderHook(
    ({length, isLoading}) => usePagedList<string>({length, isLoading, request}),
    {initialProps: {length: 0, isLoading: false}},
  );
  const loadMore = () => act(() => result.current.loadMore());
  const pages = () => request.mock.calls.map(([query, page]) => `${query} ${page}`);

  loadMore();
  act(() => result.current.start('tv'));
  rerender({length: 0, isLoading: true});
  loadMore();
  rerender({length: 20, isLoading: false});
  loadMore();
  // The second page fails. Reaching the end of the list again doesn't request it again.
  loadMore();
  expect(pages()).toEqual(['tv 1', 'tv 2']);
  act(() => void result.current.retry());
  rerender({length: 40, isLoading: false});
  loadMore();
  // The third page is empty, so no fourth page is requested.
  loadMore();
  expect(pages()).toEqual(['tv 1', 'tv 2', 'tv 2', 'tv 3']);

  act(() => result.current.start('radio'));
  rerender({length: 5, isLoading: false});
  loadMore();
  expect(pages().slice(4)).toEqual(['radio 1', 'radio 2']);
});
