import {addTarget, isMeant, notePress, type Target} from './meantPresses';
import {readPress, watchPresses} from './watchPresses.native';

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
  const counts = isMeant(target, {time: now, x: 100, y: 800});
  remove();
  return counts;
}

test.each([
  [true, 'was there', button],
  [false, 'stood further up', {...button, top: 730, bottom: 778}],
  [false, 'said something else', {...button, meaning: 'Cancel'}],
  [false, 'was not there', undefined],
  [false, 'lay under the sheet that was pressed', {...button, isCovered: true}],
])('a quick second press counts: %s, if what it hits %s at the first', (counts, _, first) => {
  expect(pressTwice(first)).toBe(counts);
});

test('who reads first, presses once, or goes on beside a sheet is never held up', () => {
  expect(pressTwice(undefined, {pauseMs: 700})).toBe(true);
  expect(pressTwice({...button, isCovered: true}, {y: 400})).toBe(true);
  expect(isMeant(() => button, {time: now + 10_000})).toBe(true);
});

test('on a phone, the second tap on "back" leaves the screen below alone', () => {
  let below: ReturnType<Target>;
  const target = () => below;
  const remove = addTarget(target);
  const touch = {timestamp: now + 20_000, pageX: 100, pageY: 800};
  const {onTouchStart, onTouchEndCapture} = watchPresses(notePress);
  onTouchStart?.({nativeEvent: touch} as never);
  // React Native tells the button first, and only then the views around it.
  readPress(touch);
  below = button;
  onTouchEndCapture?.({nativeEvent: touch} as never);
  expect(isMeant(target, {time: now + 20_300, x: 100, y: 800})).toBe(false);
  remove();
});
