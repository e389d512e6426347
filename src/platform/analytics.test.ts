import {logEvent} from '@react-native-firebase/analytics';
import {analytics} from './analytics.native';

jest.mock('@react-native-firebase/analytics', () => ({getAnalytics() {}, logEvent: jest.fn()}));
jest.mock('#/platform/hasFirebase', () => ({hasFirebase: true}));

test('long texts of an event are shortened, because Firebase would drop them', () => {
  const name = 'Juego de sala '.repeat(10);
  analytics.logEvent('purchase', {value: 450, name, items: [{item_name: name, price: 450}]});
  const start = name.slice(0, 100);
  expect(logEvent).toHaveBeenCalledWith(undefined, 'purchase', {
    value: 450,
    name: start,
    items: [{item_name: start, price: 450}],
  });
});
