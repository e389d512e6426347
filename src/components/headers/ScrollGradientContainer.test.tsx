/*
 * Checks that scroll events reach the list's `onScroll` only while the elements have a height.
 */
import {fireEvent, render} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {ScrollGradientContainer} from './ScrollGradientContainer';

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

test('a list does not take itself to be at its top while another screen covers it', () => {
  const onScroll = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ScrollGradientContainer icons={[]} mainText="" scrollEvents={{onScroll}} subtext="" />
    </SafeAreaProvider>,
  );
  // The test DOM does no layout, so the height is mocked: 0 for a covered screen, 776 for a
  // visible one.
  const height = jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get');
  // Scrolls every `div`, so that the test needn't know which one is the scroll view.
  const scroll = () => {
    for (const element of document.querySelectorAll('div')) {
      fireEvent.scroll(element);
    }
  };
  height.mockReturnValue(0);
  scroll();
  expect(onScroll).not.toHaveBeenCalled();
  // This half proves that the events do arrive, so the first expectation can't pass just because
  // nothing was hit.
  height.mockReturnValue(776);
  scroll();
  expect(onScroll).toHaveBeenCalled();
});
