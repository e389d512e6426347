import {act, fireEvent, screen} from '@testing-library/react';
import * as pdfFiles from '#/platform/pdfFiles';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {setUseEverywhereContractDetails} from '../actions';
import {UseEverywhereContractScreen} from './UseEverywhereContractScreen';

const contractUrl = 'https://files.com/0f8fad5b-d9cb-469f-a165-70867728950e';
const findAcceptance = () => screen.queryByRole('button', {name: 'Accept contract'});

test('a contract can only be accepted once it can be read', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(pdfFiles, 'deletePdf').mockResolvedValue();
  const storePdf = jest.spyOn(pdfFiles, 'storePdf').mockRejectedValue(new Error('cut off'));
  backEnd.open();
  const contract = {isAlreadySigned: false, contractUrl};
  backEnd.answers['use-everywhere/contract'] = {body: contract};
  const store = createSignedInStore();
  store.dispatch(setUseEverywhereContractDetails(contract));
  const getComponent = () => UseEverywhereContractScreen;
  renderRoutes(store, [{name: 'UseEverywhereContract', getComponent}]);
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(findAcceptance()).toBeNull();

  storePdf.mockResolvedValue('blob:contract');
  fireEvent.click(screen.getByRole('button', {name: /try again/i}));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(findAcceptance()).not.toBeNull();
  jest.useRealTimers();
});
