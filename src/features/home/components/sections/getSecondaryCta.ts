import type {SecondaryCta} from '#/components/products/SectionHeader';
import type {SectionModel} from '#/components/products/sectionModel';
import {navigate, navigateByName} from '#/core/navigation';
import {storeReference} from '#/core/storeReference';
import {resetProducts} from '#/features/marketplace/productsActions';
import {translate} from '#/localisation/i18n';
import {updateSelectedSecondarySection} from '../../actions';

/** The link beside a section's title: the first of the places that the section names. */
export function getSecondaryCta(section?: SectionModel): SecondaryCta | null {
  const {inStore, secondarySection, secondarySectionScreenName, sectionType} = section ?? {};
  if (sectionType === 'MARKETPLACE') {
    const routeName = 'MarketplaceHomeScreenV2';
    return {
      buttonText: translate('home_screen_see_all'),
      routeName,
      onClick() {
        storeReference.dispatch(resetProducts());
        navigateByName(routeName);
      },
    };
  }
  if (secondarySectionScreenName) {
    return {
      buttonText: translate('home_screen_see_all'),
      routeName: secondarySectionScreenName,
      onClick: () => navigateByName(secondarySectionScreenName),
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
