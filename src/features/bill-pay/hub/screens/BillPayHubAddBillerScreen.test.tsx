import {act, fireEvent, screen} from '@testing-library/react';
import type {AvailableBiller} from '#/api/types/billPay';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {updateSelectedBiller} from '../actions';
import {billPayHubRoutes} from '../routes';

const phoneCompany = {
  uuid: 'phone',
  title: 'Telefonía Cenzontle',
  thumbnail: {},
  supportedInputs: [{type: 'PHONE_NUMBER', mask: '99 9999 9999', keyboardType: 'NUMERIC'}],
} as AvailableBiller;

test('a number that the field has formatted is sent without spaces', async () => {
  backEnd.open();
  const store = createSignedInStore();
  store.dispatch(updateSelectedBiller(phoneCompany));
  renderRoutes(store, billPayHubRoutes, 'BillPayHubAddBiller');
  const field = await screen.findByRole<HTMLInputElement>('textbox');
  fireEvent.change(field, {target: {value: '5587654321'}});
  expect(field.value).toBe('55 8765 4321');
  await act(async () => void fireEvent.click(screen.getByRole('button', {name: 'Add biller'})));
  const saved = backEnd.requests.find(({method}) => method === 'POST');
  expect(saved?.body).toMatchObject({accountId: '5587654321', accountIdType: 'PHONE_NUMBER'});
});
