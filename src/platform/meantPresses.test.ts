import {addCover, addTarget, isMeant, isOnTop, notePress} from './meantPresses';

const place = {left: 16, top: 780, meaning: 'Continue'};

let now = 0;

/** Presses anywhere, and then a button that looked like `first` at that time, and like `second` now. */
function pressTwice(first: typeof place | undefined, second: typeof place, pauseMs = 300): boolean {
  let look = first;
  const button = () => look;
  const remove = addTarget(button);
  now += 10_000;
  notePress(now);
  look = second;
  now += pauseMs;
  notePress(now);
  const counts = isMeant(button, now);
  remove();
  return counts;
}

test.each([
  ['was there', true, place, place],
  ['has moved by a line', false, {...place, top: 760}, place],
  ['said something else', false, {...place, meaning: 'Cancel'}, place],
  ['was not there yet', false, undefined, place],
])('the second of two quick presses hits what %s: counts %s', (_, counts, first, second) => {
  expect(pressTwice(first, second)).toBe(counts);
});

test('who reads first, and who presses once, is never held up', () => {
  expect(pressTwice(undefined, place, 700)).toBe(true);
  expect(isMeant(() => place, now + 10_000)).toBe(true);
});

test('what lies under a sheet can be pressed only after the sheet has gone', () => {
  const sheet = {};
  const uncover = addCover(sheet);
  expect([isOnTop(), isOnTop(sheet)]).toEqual([false, true]);
  uncover();
  expect(isOnTop()).toBe(true);
});
