import {act, render} from '@testing-library/react';
import {Text} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {notePress} from '#/platform/presses';
import {ExpandingSection} from './ExpandingSection';
import {ScreenWithFooter} from './ScreenWithFooter';

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

/** Tells of the last size again, as browsers do when it has changed. */
let resize: () => void;

/** Tells of a size at once, as browsers do. */
class EagerResizeObserver {
  constructor(private readonly tell: (entries: {target: Element}[]) => void) {}
  observe(target: Element) {
    resize = () => this.tell([{target}]);
    resize();
  }
  unobserve() {}
  disconnect() {}
}

window.ResizeObserver = EagerResizeObserver as never;

const scrollTo = jest.fn();
Element.prototype.scroll = scrollTo;

const draw = (isOpen: boolean) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <ScreenWithFooter footer={null}>
      {isOpen && (
        <ExpandingSection isOpen>
          <Text>Part</Text>
        </ExpandingSection>
      )}
    </ScreenWithFooter>
  </SafeAreaProvider>
);

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const press = (y: number) => notePress(100, y);

beforeEach(() => {
  jest.useFakeTimers();
  scrollTo.mockClear();
});

afterEach(() => jest.useRealTimers());

test('what opens with its page leaves it where it begins, also after a double tap', async () => {
  press(100);
  await wait(50);
  const {rerender} = render(draw(false));
  await wait(250);
  press(100);
  rerender(draw(true));
  await wait(5000);
  expect(scrollTo).not.toHaveBeenCalled();
});

test('what a press on the page has opened scrolls into view, once', async () => {
  const {rerender} = render(draw(false));
  await wait(1000);
  press(400);
  rerender(draw(true));
  resize();
  await wait(1000);
  expect(scrollTo).toHaveBeenCalledTimes(1);
});
