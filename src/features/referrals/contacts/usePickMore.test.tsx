import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {getCurrentScreen, navigate} from '#/core/navigation';
import {hostToasts} from '#/core/toasts';
import type {AddressBookEntry} from '#/platform/contacts';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {contactRoutes} from './routes';

let mockPicksOneByOne = false;
let mockPicked: AddressBookEntry[] = [];
let mockNext: string | undefined;

function mockPick() {
  if (mockNext) {
    const phoneNumbers = [{number: String(mockPicked.length)}];
    mockPicked.push({givenName: mockNext, familyName: '', phoneNumbers} as AddressBookEntry);
  }
  return Boolean(mockNext);
}

jest.mock('#/platform/contacts', () => ({
  get picksOneByOne() {
    return mockPicksOneByOne;
  },
  requestContactsPermission: async () => mockPick(),
  canPickMore: async () => true,
  pickMoreContacts: async () => mockPick(),
  readContacts: async () => mockPicked,
  forgetContacts() {},
}));

const UPLOAD = 'referrals/contacts/v2';

/** Sets the response to the next upload of contacts. */
function respondWith(names: string[], delayMs = 0) {
  const body = names.map((title, index) => ({title, phoneNumber: String(index)}));
  backEnd.responses[UPLOAD] = {body, delayMs};
}

beforeEach(() => {
  backEnd.open();
  mockPicked = [];
  mockNext = undefined;
});

test('each contact that the user picks is added to the list, even if the first response arrives last', async () => {
  mockNext = 'Ana';
  respondWith(['Ana'], 1000);
  renderRoutes(createSignedInStore(), [{name: 'Home'}, ...contactRoutes]);
  act(() => void navigate({routeName: 'ContactPermissions'}));
  const another = await screen.findByRole('button', {name: 'Choose another contact'});
  await waitFor(() => expect(backEnd.countRequestsTo(UPLOAD)).toBe(1));

  mockNext = 'Eva';
  respondWith(['Ana', 'Eva']);
  fireEvent.click(another);
  fireEvent.click(another);
  await screen.findByText('Eva');
  expect(backEnd.requests.at(-1)?.body).toMatchObject({
    contacts: [{givenName: 'Ana'}, {givenName: 'Eva'}],
  });
  await act(() => new Promise(resolve => setTimeout(resolve, 1000)));
  screen.getByText('Eva');
});

test('on Android, the list opens without a contact, and says if a contact could not be added', async () => {
  mockPicksOneByOne = true;
  const showToast = jest.fn();
  hostToasts(showToast);
  renderRoutes(createSignedInStore(), [{name: 'Home'}, ...contactRoutes]);
  act(() => void navigate({routeName: 'ContactPermissions'}));
  const pick = await screen.findByRole('button', {name: 'Choose a contact'});
  expect(getCurrentScreen()?.name).toBe('Referrals');

  mockNext = 'Ana';
  respondWith(['Ana']);
  fireEvent.click(pick);
  const another = await screen.findByRole('button', {name: 'Choose another contact'});
  mockNext = 'Eva';
  backEnd.responses[UPLOAD] = {status: 400, body: {message: 'Try later'}};
  fireEvent.click(another);
  await waitFor(() =>
    expect(showToast).toHaveBeenCalledWith(expect.objectContaining({title: 'Try later'})),
  );
});
