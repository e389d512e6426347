import {renderHook} from '@testing-library/react';
import type {PropsWithChildren} from 'react';
import {Provider} from 'react-redux';
import {createStore} from '#/testing/store';
import {useStatusRequest} from './useStatusRequest';

test('the status is not requested again while its requests are in flight', () => {
  const fetch = jest.fn(() => new Promise(() => {}));
  global.fetch = fetch as never;
  const store = createStore();
  const wrapper = ({children}: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const {result} = renderHook(useStatusRequest, {wrapper});
  result.current();
  result.current();
  expect(fetch).toHaveBeenCalledTimes(2);
  expect(fetch).toHaveBeenCalledWith(expect.stringMatching('loan-application'), expect.anything());
  expect(fetch).toHaveBeenCalledWith(expect.stringMatching('bootstrap'), expect.anything());
});
