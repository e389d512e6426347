import {applyDefaults, each, optional, required} from './applyDefaults';

const defaults = {
  title: '',
  card: optional({number: ''}),
  rows: [{amount: required({}), label: ''}],
};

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
])('the missing members of the response %j get their defaults', (response, completed) => {
  expect(applyDefaults(response, defaults)).toEqual(completed);
});

test('a record without a required member counts as missing', () => {
  expect(applyDefaults({uuid: null}, {uuid: required()})).toBeUndefined();
  expect(applyDefaults({uuid: 'a'}, {uuid: required()})).toEqual({uuid: 'a'});
  expect(applyDefaults({offer: {}}, {offer: required({costs: required([])})})).toBeUndefined();
  expect(applyDefaults({offer: {}}, {offer: {costs: required([])}})).toBeUndefined();
  expect(applyDefaults({offer: {}}, {offer: optional({costs: required([])})})).toEqual({});
});

test('each value of a record with ids as keys gets its defaults', () => {
  const rows = {a: {amount: {}}, b: {label: 'No amount'}, c: null};
  expect(applyDefaults({rows}, {rows: each({amount: required({}), label: ''})})).toEqual({
    rows: {a: {amount: {}, label: ''}},
  });
  expect(applyDefaults({}, {rows: each({})})).toEqual({rows: {}});
});
