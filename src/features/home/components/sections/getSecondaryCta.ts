import type {SecondaryCta} from '#/components/products/SectionHeader';
import type {SectionModel} from '#/components/products/sectionModel';
import {navigate, navigateByName} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {resetProducts} from '#/features/marketplace/productsActions';
import {translate} from '#/localisation/i18n';
import {updateSelectedSecondarySection} from '../../actions';

/**
 * Returns the link beside a section's title. It leads to the marketplace, to the screen that the section
 * names, or to the section's full list. There is no link to the marketplace for users without its tab.
 */
export function getSecondaryCta(
  section: SectionModel | undefined,
  hasMarketplace: boolean,
): SecondaryCta | null {
  const {inStore, secondarySection, secondarySectionScreenName, sectionType} = section ?? {};
  const isMarketplace = sectionType === 'MARKETPLACE';
  if (isMarketplace && !hasMarketplace) {
    return null;
  }
  const routeName = isMarketplace ? 'MarketplaceHomeScreenV2' : secondarySectionScreenName;
  if (routeName) {
    return {
      buttonText: translate('home_screen_see_all'),
      onClick() {
        if (isMarketplace) {
          storeReference.dispatch(resetProducts());
        }
        navigateByName(routeName);
      },
    };
  }
  if (secondarySection?.products) {
    const {title} = secondarySection;
    return {
      buttonText: title || translate('home_screen_see_all'),
      onClick() {
        storeReference.dispatch(updateSelectedSecondarySection({...secondarySection, inStore}));
        navigate({routeName: 'SecondarySection', params: {title}});
      },
    };
  }
  return null;
}
