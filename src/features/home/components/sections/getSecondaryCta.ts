import type {SecondaryCta} from '#/components/products/SectionHeader';
import type {SectionModel} from '#/components/products/sectionModel';
import {navigate, navigateByName} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {resetProducts} from '#/features/marketplace/productsActions';
import {translate} from '#/localisation/i18n';
import {updateSelectedSecondarySection} from '../../actions';

/**
 * Returns the link beside a section's title. It leads to the marketplace, to the screen that the section
 * names, or to the section's full list.
 */
export function getSecondaryCta(section?: SectionModel): SecondaryCta | null {
  const {inStore, secondarySection, secondarySectionScreenName, sectionType} = section ?? {};
  const isMarketplace = sectionType === 'MARKETPLACE';
  const routeName = isMarketplace ? 'MarketplaceHomeScreenV2' : secondarySectionScreenName;
  if (routeName) {
    return {
      buttonText: translate('home_screen_see_all'),
      routeName,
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
      routeName: 'SecondarySection',
      onClick() {
        storeReference.dispatch(updateSelectedSecondarySection({...secondarySection, inStore}));
        navigate({routeName: 'SecondarySection', params: {title}});
      },
    };
  }
  return null;
}
