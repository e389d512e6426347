import {act, fireEvent, render, screen} from '@testing-library/react';
import {getDisplayableAddress} from '#/components/virtual-card/getDisplayableAddress';
import {toDollars} from '#/components/virtual-card/toDollars';
import {VirtualCardVisualItem} from '#/components/virtual-card/VirtualCardVisualItem';
import * as clipboard from '#/platform/copyText';
import {settings} from '#/platform/settings';

test.each([
  ['5', false, '$0.05'],
  ['1234567', false, '$12,345.67'],
  [150, true, '$2'],
  [149, true, '$1'],
])('%s centavos, whole: %s, are %s', (centavos, isWhole, shown) => {
  expect(toDollars(centavos, isWhole)).toBe(shown);
});

test.each([
  [{line1: 'Calle 1', line2: null, line3: 'Puebla'}, 'Calle 1 Puebla'],
  [{line1: '', line2: '', line3: ''}, settings.billingAddress],
  [null, settings.billingAddress],
])('the address %j reads "%s"', (address, line) => {
  expect(getDisplayableAddress(address)).toBe(line);
});

test('a number is copied without its blanks, and says so for three seconds', async () => {
  jest.useFakeTimers();
  const copyText = jest.spyOn(clipboard, 'copyText').mockResolvedValue();
  render(<VirtualCardVisualItem body="5200 8282" mask="**** 8282" title="Number" />);
  fireEvent.click(screen.getByRole('button', {name: 'Copy: Number'}));
  await act(async () => {});
  expect(copyText).toHaveBeenCalledWith('52008282');
  screen.getByText('5200 8282');
  screen.getByText('Copied!');
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.queryByText('Copied!')).toBeNull();
  jest.useRealTimers();
});
