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

test.each<[string, AppSectionResponse | undefined, unknown[]]>([
  ['nowhere until the section has loaded', undefined, []],
  ['nowhere if the section has no destination', {}, []],
  ['to its full list', {secondarySection}, ['All shops', 'SecondarySection']],
  [
    'to the screen that it names, even if it has a full list',
    {secondarySection, secondarySectionScreenName: 'BillPayHub'},
    ['See all', 'BillPayHub'],
  ],
  [
    'to the marketplace if it is a marketplace section',
    {secondarySection, secondarySectionScreenName: 'BillPayHub', sectionType: 'MARKETPLACE'},
    ['See all', 'MarketplaceHomeScreenV2'],
  ],
])("the link of a section's title leads %s", (_, response, expected) => {
  const store = createStore();
  const navigate = jest.spyOn(navigationRef, 'navigate').mockReset().mockImplementation();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);

  const link = getSecondaryCta(response && filterSectionType(response));
  link?.onClick();

  expect([link?.buttonText, navigate.mock.calls[0]?.[0]].filter(Boolean)).toEqual(expected);
  const chosen = store.getState().homeScreen.selectedSecondarySection;
  expect(chosen?.title).toBe(expected[1] === 'SecondarySection' ? 'All shops' : undefined);
});
