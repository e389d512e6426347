import {act, fireEvent, screen} from '@testing-library/react';
import {ScrollView} from 'react-native';
import type {AppSectionResponse, Product} from '#/api/types/home';
import {getCurrentScreen, navigateBack} from '#/core/navigation';
import {homeRoutes} from '#/features/home/routes';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {getInStoreScreenSections} from '../../actions';
import {OtherMerchantCard} from '../subheader/OtherMerchantCard';
import {AppSections} from './AppSections';

const STRUCTURE = 'v2/app/home/offline/sections/structure';

const shop = (title: string): Product => ({
  uuid: title,
  title,
  url: 'https://tienda.example',
  merchantUuid: `${title}'s`,
});

const food: AppSectionResponse = {
  itemType: 'CATEGORY',
  sectionDisplayType: 'LARGE_GRID',
  categoriesResponse: {
    categories: {food: {uuid: 'food', name: 'Food', productUuids: ['Fonda']}},
    products: {Fonda: shop('Fonda')},
    topLevelCategories: [{type: 'CATEGORY_ALIAS', categoryUuid: 'food'}],
    icons: {},
  },
};
const shops: AppSectionResponse = {
  itemType: 'PRODUCT',
  sectionDisplayType: 'LARGE_GRID',
  productsResponse: {products: [shop('Other')]},
  secondarySection: {title: 'All shops', displayType: 'LIST', products: [shop('Papelería')]},
};

const InStoreView = () => (
  <AppSections
    inStore
    renderScrollComponent={props => <ScrollView {...props} />}
    subheader={<OtherMerchantCard />}
  />
);

async function press(text: string) {
  fireEvent.click(screen.getByText(text));
  // Wait for the other sections, which are requested only after the first one has been rendered.
  await wait(50);
}

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
  backEnd.responses = {
    [STRUCTURE]: {body: {sectionsStructure: [{number: '21'}, {number: '22'}]}},
    'v2/app/home/section/21': {body: food},
    'v2/app/home/section/22': {body: shops},
  };
});
afterEach(() => jest.useRealTimers());

async function open() {
  const store = createSignedInStore();
  renderRoutes(store, [
    {name: 'Home', getComponent: () => InStoreView},
    ...homeRoutes,
    {name: 'MerchantIntegration'},
  ]);
  await act(async () => void store.dispatch(getInStoreScreenSections()));
}

test('a press on a shop in the in-store view starts an in-store purchase', async () => {
  backEnd.responses['v2/app/home/section/22'] = {body: shops, delayMs: 500};
  await open();
  await wait(1);
  // The entry for unlisted shops is missing, because its section is still loading.
  expect(screen.queryByText('Shop in-store')).toBeNull();
  await wait(550);

  for (const way of [['Shop in-store'], ['Food', 'Fonda'], ['All shops', 'Papelería']]) {
    for (const text of way) {
      await press(text);
    }
    expect(getCurrentScreen()).toMatchObject({
      name: 'MerchantIntegration',
      params: {inStore: true, title: expect.stringMatching(/./)},
    });
    for (const _ of way) {
      await act(async () => void navigateBack());
    }
  }
});

test('a view that has failed to load twice shows an error with a retry button', async () => {
  const refusal = {status: 400, body: {message: 'We are closed'}};
  const {[STRUCTURE]: structure = {}, ...sections} = backEnd.responses;
  backEnd.responses = {[STRUCTURE]: refusal, 'v2/app/home/section/21': refusal};
  await open();
  await wait(500);
  expect(screen.queryByText('We are closed')).toBeNull();
  await wait(1000);
  expect(screen.getByText('We are closed')).toBeTruthy();

  backEnd.responses[STRUCTURE] = structure;
  backEnd.responses['v2/app/home/section/22'] = {body: shops};
  await press('Try again');
  expect(screen.queryByText('We are closed')).toBeNull();
  expect(screen.getByText('All shops')).toBeTruthy();
  await wait(1000);
  expect(screen.getByText('We are closed')).toBeTruthy();

  backEnd.responses = {[STRUCTURE]: structure, ...sections};
  await press('Try again');
  expect(screen.getByText('Food')).toBeTruthy();
  expect(screen.queryByText('We are closed')).toBeNull();
});
