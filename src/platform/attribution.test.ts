import {attribution} from './attribution';

test('a link is only opened once, even if its path begins with `//`', () => {
  const {history, location} = window;
  history.replaceState(null, '', `${location.origin}//host/x?screenName=Account`);
  const onLink = jest.fn();
  attribution.subscribe(onLink)();
  attribution.subscribe(onLink)();
  expect(onLink.mock.calls).toEqual([[{screenName: 'Account'}]]);
});
