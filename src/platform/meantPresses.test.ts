import {isMeant, notePress, noteScreen} from './meantPresses';

let now = 0;

/** Whether a press counts that hits, after a pause, what came up `age` milliseconds ago. */
function press(hit: string, pauseMs: number, {age = 5000, y = 800} = {}): boolean {
  now += pauseMs;
  const touch = {time: now, madeAt: now, x: 100, y};
  const counts = isMeant(hit, now - age, touch);
  // A phone tells the button first, and then the view around the app.
  notePress({...touch});
  return counts;
}

beforeEach(() => {
  press('Elsewhere', 10_000, {y: 100});
  expect(press('Continue', 300, {age: 100})).toBe(true);
});

test('quick presses on one place all mean what the first has hit', () => {
  expect(press('Confirm', 300)).toBe(false);
  expect(press('Confirm', 600)).toBe(false);
  expect(press('Continue', 300)).toBe(true);
  expect(press('Confirm', 300, {y: 400})).toBe(true);
});

test('a later press counts on what has been there long enough to be read', () => {
  expect(press('Confirm', 1200, {age: 300})).toBe(false);
  expect(press('Confirm', 700, {age: 1000})).toBe(true);
});

test('what lay under another screen has to be there again as long', () => {
  const clock = jest.spyOn(performance, 'now').mockReturnValue(now + 900);
  noteScreen();
  clock.mockRestore();
  expect(press('Confirm', 1200)).toBe(false);
  expect(press('Confirm', 700)).toBe(true);
});

test('what comes up under a finger that taps on nothing, as on a busy button, is not pressed', () => {
  now += 300;
  notePress({time: now, x: 100, y: 400});
  expect(press('Confirm', 300, {y: 400})).toBe(false);
});

test('a key and a screen reader always mean what they press', () => {
  expect(isMeant('Confirm', now, undefined)).toBe(true);
});
