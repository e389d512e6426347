import {act, screen} from '@testing-library/react';
import {getCurrentScreen, navigateBack, navigateByName} from '#/core/navigation';
import {backEnd} from '#/testing/backEnd';
import {press} from '#/testing/press';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {goToMerchantView} from '../../ott/actions';
import {integrationRoutes} from '../routes';

const describeMerchant = (credit: string) => ({
  body: {
    deepLinkUrl: 'https://shop.example/app',
    purchasingPower: {label: 'Credit available', value: {displayValue: credit}},
  },
});

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

async function open() {
  const store = createSignedInStore();
  renderRoutes(store, [{name: 'Home'}, ...integrationRoutes, {name: 'OTTFlow'}]);
  await wait(500);
  return async (merchantUuid: string) => {
    act(() => void store.dispatch(goToMerchantView({merchantUuid, title: 'Shop', inStore: false})));
    await wait(500);
    return store;
  };
}

test("a merchant's details are fetched each time the merchant is opened", async () => {
  backEnd.responses['v3/app/merchant/one/details'] = describeMerchant('$1.00');
  backEnd.responses['v3/app/merchant/two/details'] = describeMerchant('$2.00');
  const openMerchant = await open();
  for (const [merchantUuid, credit] of [
    ['one', '$1.00'],
    ['two', '$2.00'],
    ['two', '$2.00'],
  ] as const) {
    await openMerchant(merchantUuid);
    screen.getByText(credit);
  }
  expect(backEnd.requests.filter(({path}) => path.endsWith('/details'))).toHaveLength(3);
});

test.each(['MerchantIntegration', 'MerchantIntegrationNoticeBlock'])(
  'if a link to %s finds nothing to show, a button leads home',
  async routeName => {
    await open();
    act(() => void navigateByName(routeName));
    await wait(500);
    await press('Go to home');
    expect(getCurrentScreen()?.name).toBe('Home');
  },
);

test("after abandoning a purchase in the merchant's app, the user can still buy on its website", async () => {
  backEnd.responses['v3/app/merchant/one/details'] = describeMerchant('$1.00');
  const store = await (await open())('one');
  await press('Create card');
  act(() => void navigateBack());
  await wait(500);
  await press('Start shopping');
  expect(getCurrentScreen()?.name).toBe('IntegrationWebview');
  expect(store.getState().ott.appOnlyClicked).toBe(false);
});
