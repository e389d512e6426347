import {act, fireEvent, screen} from '@testing-library/react';
import {navigateBack, navigationRef, type RouteName} from '#/core/navigation';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {physicalCardRoutes} from './physical-card/routes';
import {cardSettingsRoutes} from './settings/routes';

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

test.each<[RouteName, string, string]>([
  ['UseEverywhereCardPinEntry', 'Enter your PIN', '1290'],
  ['UseEverywherePinUpdate', 'Enter your PIN', '7351'],
  ['UseEverywherePhysicalCardActivate', 'Card number', '5200 1234 5678 9012'],
])(
  'input on %s is kept while another screen covers it, and cleared when it closes',
  async (name, label, secret) => {
    const store = createSignedInStore();
    const isKept = () => JSON.stringify(store.getState().useEverywhere).includes(secret);
    renderRoutes(store, [{name: 'Home'}, ...physicalCardRoutes, ...cardSettingsRoutes], 'Home');
    act(() => navigationRef.navigate(name as never));
    await wait(500);
    fireEvent.change(screen.getByLabelText(label), {target: {value: secret}});
    act(() => navigationRef.navigate('UseEverywhereSeePin'));
    await wait(500);
    expect(isKept()).toBe(true);
    act(() => void navigateBack());
    act(() => void navigateBack());
    await wait(500);
    expect(isKept()).toBe(false);
  },
);
