import {fireEvent, screen, waitFor} from '@testing-library/react';
import type {AddressBookEntry} from '#/platform/contacts';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {contactRoutes} from './routes';

const mockPicked: AddressBookEntry[] = [];
let mockNext: string | undefined;

function mockPick() {
  if (mockNext) {
    const phoneNumbers = [{number: String(mockPicked.length)}];
    mockPicked.push({givenName: mockNext, familyName: '', phoneNumbers} as AddressBookEntry);
  }
  return Boolean(mockNext);
}

jest.mock('#/platform/contacts', () => ({
  picksOneByOne: true,
  requestContactsPermission: async () => (mockPick() ? 'granted' : 'denied'),
  canPickMore: async () => true,
  pickMoreContacts: async () => mockPick(),
  readContacts: async () => mockPicked,
  forgetContacts() {},
}));

test('each contact that the user picks is added to the list', async () => {
  backEnd.open();
  renderRoutes(createSignedInStore(), contactRoutes);
  const pick = await screen.findByRole('button', {name: 'Choose a contact'});
  expect(screen.queryByRole('alert')).toBeNull();

  mockNext = 'Ana';
  fireEvent.click(pick);
  const another = await screen.findByRole('button', {name: 'Choose another contact'});

  mockNext = 'Eva';
  backEnd.responses['referrals/contacts/v2'] = {body: []};
  fireEvent.click(another);
  fireEvent.click(another);
  await waitFor(() =>
    expect(backEnd.requests.at(-1)?.body).toMatchObject({
      contacts: [{givenName: 'Ana'}, {givenName: 'Eva'}],
    }),
  );
});
