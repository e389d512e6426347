import type {AppSectionResponse, SecondarySection} from '#/api/types/home';
import {filterSectionType} from '#/components/products/sectionModel';
import {navigationRef} from '#/core/navigation';
import {createStore} from '#/testing/store';
import {getSecondaryCta} from './getSecondaryCta';

const secondarySection: SecondarySection = {
  title: 'All shops',
  displayType: 'LIST',
  products: [{uuid: 's', title: 'Shop'}],
};

test.each<[string, AppSectionResponse | undefined, unknown[], boolean?]>([
  ['a section has no link until it has loaded', undefined, []],
  ['a section without a destination has no link', {}, []],
  [
    'the link of a section opens its full list',
    {secondarySection},
    ['All shops', 'SecondarySection'],
  ],
  [
    'the link of a section that names a screen opens that screen',
    {secondarySection, secondarySectionScreenName: 'BillPayHub'},
    ['See all', 'BillPayHub'],
  ],
  [
    'the link of a marketplace section opens the marketplace',
    {secondarySection, secondarySectionScreenName: 'BillPayHub', sectionType: 'MARKETPLACE'},
    ['See all', 'MarketplaceHomeScreenV2'],
  ],
  [
    'a marketplace section has no link while the marketplace has no tab',
    {secondarySection, sectionType: 'MARKETPLACE'},
    [],
    false,
  ],
])('%s', (_, response, expected, hasMarketplace = true) => {
  const store = createStore();
  const navigate = jest.spyOn(navigationRef, 'navigate').mockReset().mockImplementation();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);

  const link = getSecondaryCta(response && filterSectionType(response), hasMarketplace);
  link?.onClick();

  expect([link?.buttonText, navigate.mock.calls[0]?.[0]].filter(Boolean)).toEqual(expected);
  const chosen = store.getState().homeScreen.selectedSecondarySection;
  expect(chosen?.title).toBe(expected[1] === 'SecondarySection' ? 'All shops' : undefined);
});
