import {act, screen} from '@testing-library/react';
import * as pdfFiles from '#/platform/pdfFiles';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {setUseEverywhereContractDetails} from '../actions';
import {UseEverywhereContractScreen} from './UseEverywhereContractScreen';

const contractUrl = 'https://files.com/1b0e7c3a-0000-4000-8000-00000000000a';

test('a contract can be accepted only after it has loaded or failed to load', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  let fail = (_reason: Error) => {};
  jest.spyOn(pdfFiles, 'storePdf').mockReturnValue(
    new Promise((_, reject) => {
      fail = reject;
    }),
  );
  const store = createSignedInStore();
  store.dispatch(setUseEverywhereContractDetails({isAlreadySigned: false, contractUrl}));
  renderRoutes(store, [
    {name: 'UseEverywhereContract', getComponent: () => UseEverywhereContractScreen},
  ]);
  expect(screen.queryByRole('button', {name: 'Accept contract'})).toBeNull();
  await act(async () => fail(new Error()));
  screen.getByRole('button', {name: 'Accept contract'});
});
