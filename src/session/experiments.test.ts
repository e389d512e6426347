import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {createStore} from '#/testing/store';
import {isExperimentOn} from './experiments';

test.each([
  ['on', true],
  ['on_v2', true],
  ['v2-on', true],
  ['control', false],
  ['none', false],
  ['', false],
  [undefined, false],
])('a user with the variant %j of the experiment sees the marketplace: %s', (value, isOn) => {
  const store = createStore();
  store.dispatch(gotBootstrapResponse({experiments: [{key: 'marketplace', value}]}));
  expect(isExperimentOn(store.getState(), 'marketplace')).toBe(isOn);
});
