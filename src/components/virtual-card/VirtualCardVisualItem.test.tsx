import {act, fireEvent, screen} from '@testing-library/react';
import {navigateBack, navigationRef} from '#/core/navigation';
import * as clipboard from '#/platform/copyText';
import * as screenPrivacy from '#/platform/screenPrivacy';
import {settings} from '#/platform/settings';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {getDisplayableAddress} from './getDisplayableAddress';
import {toDollars} from './toDollars';
import {VirtualCardVisualItem} from './VirtualCardVisualItem';

test.each([
  ['5', false, '$0.05'],
  ['1234567', false, '$12,345.67'],
  [150, true, '$2'],
  [149, true, '$1'],
])('%s cents (rounded to pesos: %s) are shown as %s', (centavos, isWhole, shown) => {
  expect(toDollars(centavos, isWhole)).toBe(shown);
});

test.each([
  [{line1: 'Calle 1', line2: null, line3: 'Puebla'}, 'Calle 1 Puebla'],
  [{line1: '', line2: '', line3: ''}, settings.billingAddress],
  [null, settings.billingAddress],
])('the address %j is shown as "%s"', (address, line) => {
  expect(getDisplayableAddress(address)).toBe(line);
});

const Card = () => <VirtualCardVisualItem body="5200 8282" mask="**** 8282" title="Number" />;

async function openCard() {
  renderRoutes(createStore(), [{name: 'OTTCardDetails', getComponent: () => Card}, {name: 'Home'}]);
  await wait(500);
}

const isNumberShown = () => screen.queryByText('5200 8282') !== null;

test('a revealed card number is masked when the user leaves the screen or the app', async () => {
  jest.useFakeTimers();
  const allowScreenshots = jest.fn();
  const prevent = jest.spyOn(screenPrivacy, 'preventScreenshots').mockReturnValue(allowScreenshots);
  await openCard();
  expect(prevent).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('**** 8282'));
  expect(isNumberShown()).toBe(true);
  expect(prevent).toHaveBeenCalled();
  act(() => navigationRef.navigate('Home'));
  await wait(500);
  expect(isNumberShown()).toBe(false);
  expect(allowScreenshots).toHaveBeenCalled();

  act(() => void navigateBack());
  await wait(500);
  fireEvent.click(screen.getByText('**** 8282'));
  expect(isNumberShown()).toBe(true);
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(isNumberShown()).toBe(false);
  jest.useRealTimers();
});

test('a card number is copied without spaces, and a confirmation is shown for three seconds', async () => {
  jest.useFakeTimers();
  const copyText = jest.spyOn(clipboard, 'copyText').mockResolvedValue();
  await openCard();
  fireEvent.click(screen.getByRole('button', {name: 'Copy: Number'}));
  await act(async () => {});
  expect(copyText).toHaveBeenCalledWith('52008282');
  screen.getByText('5200 8282');
  screen.getByText('Copied!');
  await wait(3000);
  expect(screen.queryByText('Copied!')).toBeNull();
  jest.useRealTimers();
});
