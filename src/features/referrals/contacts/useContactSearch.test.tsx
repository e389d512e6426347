import {act, renderHook} from '@testing-library/react';
import type {PropsWithChildren} from 'react';
import {Provider} from 'react-redux';
import type {ReferralContactRecord} from '#/api/types/referrals';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {setContacts} from '../actions';
import {useContactSearch} from './useContactSearch';

const makeContact = (title: string, wasReferred = false) =>
  ({title, label: '', phoneNumber: '', wasReferred}) as ReferralContactRecord;

function open(contacts: ReferralContactRecord[]) {
  const store = createStore();
  const replaceContacts = (newContacts: ReferralContactRecord[]) =>
    act(async () => {
      store.dispatch(setContacts({contacts: newContacts}));
    });
  store.dispatch(setContacts({contacts}));
  const wrapper = ({children}: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const {result} = renderHook(() => useContactSearch(20), {wrapper});
  return {result, replaceContacts};
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the list of contacts grows page by page', () => {
  const {result} = open(Array.from({length: 57}, (_, index) => makeContact(`Friend ${index}`)));
  const lengths = Array.from({length: 4}, () => {
    const {length} = result.current.shown;
    act(() => result.current.showMore());
    return length;
  });
  expect(lengths).toEqual([20, 40, 57, 57]);
});

test('a search for contacts starts after a pause in typing, and is repeated if the contacts change', async () => {
  const otherContacts = Array.from({length: 30}, () => makeContact('Bruno'));
  const {result, replaceContacts} = open([...otherContacts, makeContact('Zoé')]);
  const type = async (words: string, milliseconds: number) => {
    act(() => result.current.setSearch(words));
    await wait(milliseconds);
    return result.current.shown.map(({title}) => title);
  };

  expect(await type('z', 500)).toHaveLength(20);
  expect(await type('zo', 400)).toHaveLength(20);
  expect(await type('zoe', 400)).toHaveLength(20);
  expect(await type('zoe', 500)).toEqual(['Zoé']);

  await replaceContacts([...otherContacts, makeContact('Zoé', true)]);
  expect(result.current.shown).toEqual([makeContact('Zoé', true)]);

  expect(await type('zoe x', 500)).toEqual([]);
  expect(result.current.textWithoutResults).toBe('zoe x');
  expect(await type('', 10)).toHaveLength(20);
});
