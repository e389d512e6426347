import {useDispatch, useSelector} from 'react-redux';
import {NoProducts} from '#/components/products/NoProducts';
import type {CategoryModel} from '#/components/products/sectionModel';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {updateSelectedCategory} from '#/features/bill-pay/actions';
import {CardSection} from '#/features/home/components/sections/CardSection';
import type {HomeScreenState} from '../reducer';

const getHomeScreen = ({homeScreen}: RootState) => homeScreen;

/**
 * Returns the selected menu's categories, in the same order as in the selected section of the home screen.
 */
function filterCategories({selectedAppSection, selectedMenu}: HomeScreenState): CategoryModel[] {
  const uuids = selectedMenu?.productCategoryUuids ?? [];
  return Object.entries(selectedAppSection?.categories ?? {})
    .filter(([uuid]) => uuids.includes(uuid))
    .map(([, category]) => category);
}

/** The screen that opens when the user presses a menu. A menu is a card for several categories. */
export function BillPaymentMenuScreen() {
  const homeScreen = useSelector(getHomeScreen);
  const dispatch = useDispatch();
  const {selectedAppSection: appSection} = homeScreen;
  const categories = filterCategories(homeScreen);

  if (!appSection || categories.length === 0) {
    return <NoProducts />;
  }

  const goToCategory = ({name, uuid}: CategoryModel) => {
    dispatch(updateSelectedCategory({uuid, appSection}));
    navigate({routeName: 'CategoryScreen', params: {title: name}});
  };

  return (
    <ScreenWithFooter>
      <CardSection cardItems={categories} onCardClick={goToCategory} />
    </ScreenWithFooter>
  );
}
