import {each, fillIn, maybe, needed} from './fillIn';

const blank = {title: '', card: maybe({number: ''}), rows: [{amount: needed({}), label: ''}]};

test.each([
  [{}, {title: '', rows: []}],
  [
    {title: null, card: {}, rows: null, other: 1},
    {title: '', card: {number: ''}, rows: [], other: 1},
  ],
  [
    {title: 'A', card: null, rows: [{amount: {amountE5: 0}}, {label: 'No amount'}, {amount: null}]},
    {title: 'A', card: null, rows: [{amount: {amountE5: 0}, label: ''}]},
  ],
])('%j is filled in', (answer, filled) => {
  expect(fillIn(answer, blank)).toEqual(filled);
});

test('a record without what it needs counts as missing', () => {
  expect(fillIn({uuid: null}, {uuid: needed()})).toBeUndefined();
  expect(fillIn({uuid: 'a'}, {uuid: needed()})).toEqual({uuid: 'a'});
  expect(fillIn({offer: {}}, {offer: needed({costs: needed([])})})).toBeUndefined();
  expect(fillIn({offer: {}}, {offer: {costs: needed([])}})).toBeUndefined();
  expect(fillIn({offer: {}}, {offer: maybe({costs: needed([])})})).toEqual({});
});

test('items under keys of their own are filled in like those of a list', () => {
  const rows = {a: {amount: {}}, b: {label: 'No amount'}, c: null};
  expect(fillIn({rows}, {rows: each({amount: needed({}), label: ''})})).toEqual({
    rows: {a: {amount: {}, label: ''}},
  });
  expect(fillIn({}, {rows: each({})})).toEqual({rows: {}});
});
