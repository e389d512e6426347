import {fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {TextButton} from '#/components/buttons/TextButton';
import {Input} from '#/components/fields/Input';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {wait} from '#/testing/wait';

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

test('while a form is being sent, the user can neither edit it nor press its buttons, except in the footer', () => {
  const change = jest.fn();
  const press = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ScreenWithFooter
        footer={<TextButton onPress={() => press('footer')} text="Help" />}
        isLocked
      >
        <Input autoFocus label="New PIN" onChangeText={change} value="7391" />
        <TextButton onPress={() => press('form')} text="Change card" />
      </ScreenWithFooter>
    </SafeAreaProvider>,
  );
  const field = screen.getByRole<HTMLInputElement>('textbox');
  fireEvent.change(field, {target: {value: '7392'}});
  fireEvent.click(screen.getByText('Change card'));
  fireEvent.click(screen.getByText('Help'));

  expect(change).not.toHaveBeenCalled();
  expect(field).toMatchObject({value: '7391', readOnly: true});
  expect(press.mock.calls).toEqual([['footer']]);
  // The field keeps the focus, so that the user can correct the text at once if the request fails.
  expect(document.activeElement).toBe(field);
});

test('screen readers announce that a form is being sent, unless that takes only a moment', async () => {
  jest.useFakeTimers();
  const form = (isLocked: boolean) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <ScreenWithFooter isLocked={isLocked}>
        <Input label="New PIN" />
      </ScreenWithFooter>
    </SafeAreaProvider>
  );
  const {rerender} = render(form(true));
  await wait(300);
  expect(screen.queryByRole('status')).toBeNull();
  await wait(700);
  expect(screen.getByRole('status').textContent).toBe('Loading');
  rerender(form(false));
  expect(screen.queryByRole('status')).toBeNull();
  jest.useRealTimers();
});
