import {render} from '@testing-library/react';
import {Text} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {recordPress} from '#/platform/presses';
import {wait} from '#/testing/wait';
import {ExpandingSection} from './ExpandingSection';
import {ScreenWithFooter} from './ScreenWithFooter';

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

/** Reports the size of the observed element again, as browsers do when it changes. */
let resize: () => void;

/** Reports the size of an element as soon as the element is observed, as browsers do. */
class EagerResizeObserver {
  constructor(private readonly report: (entries: {target: Element}[]) => void) {}
  observe(target: Element) {
    resize = () => this.report([{target}]);
    resize();
  }
  unobserve() {}
  disconnect() {}
}

window.ResizeObserver = EagerResizeObserver as never;

const scrollTo = jest.fn();
Element.prototype.scroll = scrollTo;

const createPage = (isOpen: boolean) => (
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

beforeEach(() => {
  jest.useFakeTimers();
  scrollTo.mockClear();
});

afterEach(() => jest.useRealTimers());

test('a section that is open when its page appears does not scroll into view', async () => {
  recordPress();
  await wait(50);
  const {rerender} = render(createPage(false));
  await wait(250);
  rerender(createPage(true));
  await wait(5000);
  expect(scrollTo).not.toHaveBeenCalled();
});

test('a section that a press has opened scrolls into view', async () => {
  const {rerender} = render(createPage(false));
  await wait(1000);
  recordPress();
  rerender(createPage(true));
  resize();
  await wait(1000);
  expect(scrollTo).toHaveBeenCalledTimes(1);
});
