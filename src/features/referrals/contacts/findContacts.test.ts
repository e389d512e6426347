import type {ReferralContactRecord} from '#/api/types/referrals';
import {findContacts} from './findContacts';

const makeContact = (title: string, phoneNumber: string, label = 'mobile') =>
  ({title, phoneNumber, label}) as ReferralContactRecord;

const contacts = [
  makeContact('Héctor Maximiliano Rodríguez Aguilar', '55 2000 1373'),
  makeContact('', '+52 33 1111 2222', 'Trabajo'),
  makeContact('Elisa Aguilar', '(81) 5555-6666'),
  makeContact('Zoé Ñáñez', '55 1234 5678'),
];

const find = async (query: string, isCurrent = () => true) =>
  (await findContacts(contacts, query, isCurrent)).map(contact => contacts.indexOf(contact));

test.each([
  ['aguilar', [0, 2]],
  ['hector', [0]],
  ['NANEZ', [3]],
  ['el ag', [2]],
  ['traba', [1]],
  ['345678', [3]],
  ['8155556666', [2]],
  ['55 20', [0]],
  ['+52 55 2000 1373', [0]],
  ['xyz', []],
])(
  'a search for "%s" finds the matching contacts, in the order of the list',
  async (query, expected) => {
    expect(await find(query)).toEqual(expected);
  },
);

test('a search among many contacts stops once a newer search has begun', async () => {
  const now = jest.spyOn(performance, 'now');
  let time = 0;
  now.mockImplementation(() => (time += 100));
  expect(await find('aguilar')).toEqual([0, 2]);
  expect(await find('aguilar', () => false)).toEqual([]);
  now.mockRestore();
});
