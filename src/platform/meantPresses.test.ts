import {addTarget, isMeant, notePress, type Target} from './meantPresses';

const button = {
  left: 16,
  top: 780,
  right: 374,
  bottom: 828,
  meaning: 'Continue',
  isCovered: false,
};

let now = 0;

/** Presses somewhere, and then a button that looked like `first` at that time. */
function pressTwice(first: ReturnType<Target>, {y = 800, pauseMs = 300} = {}): boolean {
  let look = first;
  const target = () => look;
  const remove = addTarget(target);
  now += 10_000;
  notePress({time: now, x: 100, y});
  look = button;
  now += pauseMs;
  notePress({time: now, x: 100, y: 800});
  const counts = isMeant(target, now);
  remove();
  return counts;
}

test.each([
  [true, 'was there', button],
  [false, 'stood a line higher', {...button, top: 760}],
  [false, 'said something else', {...button, meaning: 'Cancel'}],
  [false, 'was not there', undefined],
  [false, 'lay under the sheet that was pressed', {...button, isCovered: true}],
])('a quick second press counts: %s, if what it hits %s at the first', (counts, _, first) => {
  expect(pressTwice(first)).toBe(counts);
});

test('who reads first, presses once, or goes on beside a sheet is never held up', () => {
  expect(pressTwice(undefined, {pauseMs: 700})).toBe(true);
  expect(pressTwice({...button, isCovered: true}, {y: 400})).toBe(true);
  expect(isMeant(() => button, now + 10_000)).toBe(true);
});
