import {useRef, useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {SectionHeaderPlaceholder} from '#/components/products/SectionHeader';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {TOAST_SPACE} from '#/components/screens/ScreenFooter';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {storeReference} from '#/core/storeReference';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {CreditInfoDrawer} from '../components/CreditInfoDrawer';
import {
  BannerLoadingIndicator,
  IconRowLoadingIndicator,
  ItemRowLoadingIndicator,
} from '../components/loadingIndicators';
import {MarketPlaceSearchBarEntry} from '../components/MarketPlaceSearchBarEntry';
import {isSectionShown, MarketplaceHomeSection} from '../components/MarketplaceHomeSection';
import {getMarketplaceCatalogFilters, getMarketplaceHomeSectionStructure} from '../homeActions';
import type {MarketplaceHomeSectionModel, MarketplaceItem} from '../marketplaceItem';
import {useMarketplaceAccess} from '../useMarketplaceAccess';
import {useNewlySeen} from '../useNewlySeen';

/** The marketplace tab. The back end determines its sections. */
export function MarketplaceHomeScreenV2() {
  const sections = useSelector(({marketplaceHome}: RootState) => marketplaceHome.sections);
  const error = useSelector(({marketplaceHome}: RootState) => marketplaceHome.sectionsError);
  const [isScrolled, setIsScrolled] = useState(false);
  const dispatch = useDispatch();
  // Retry a failed request for the access token here, because product pages need the token.
  useMarketplaceAccess();

  useOnOpening(() => dispatch(emitAnalyticEventAction({name: 'MARKETPLACE_HOME_SCREEN_V2'})));
  useOnFocus(() => {
    if (!sections) {
      dispatch(getMarketplaceHomeSectionStructure());
    }
    if (storeReference.getState().marketplaceHome.catalogFilter.length === 0) {
      dispatch(getMarketplaceCatalogFilters());
    }
  });

  const lists = useRef(new Map<number, FlatList<MarketplaceItem>>());
  // Items only count as seen if their section was on screen. Until `recordInteraction` is called, a section's
  // list reports no items.
  const seenProps = useNewlySeen<MarketplaceHomeSectionModel>(
    seen => {
      for (const {index} of seen) {
        lists.current.get(index ?? -1)?.recordInteraction();
      }
    },
    {itemVisiblePercentThreshold: 30, minimumViewTime: 300},
  );

  if (!sections && error) {
    return (
      <ErrorScreen
        canRetry
        errorMessage={error}
        onRetry={() => dispatch(getMarketplaceHomeSectionStructure())}
      />
    );
  }
  return (
    <SafeScreen>
      <ScreenTitle style={styles.unseen}>{translate('tab_bar_marketplace')}</ScreenTitle>
      <MarketPlaceSearchBarEntry showShadow={isScrolled} />
      <FlatList
        {...seenProps}
        data={sections}
        ListEmptyComponent={sections ? null : <SectionsPlaceholder />}
        initialNumToRender={3}
        keyExtractor={({id}, index) => `${id}|${index}`}
        ListFooterComponent={<View style={styles.foot} />}
        maxToRenderPerBatch={2}
        onScroll={({nativeEvent}) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
        renderItem={({item, index}) =>
          isSectionShown(item) ? (
            <MarketplaceHomeSection
              index={index}
              ref={list => {
                if (list) {
                  lists.current.set(index, list);
                } else {
                  lists.current.delete(index);
                }
              }}
              section={item}
            />
          ) : null
        }
        showsVerticalScrollIndicator={false}
      />
      <CreditInfoDrawer />
    </SafeScreen>
  );
}

/** Shown until the sections have been fetched. */
const SectionsPlaceholder = () => (
  <>
    <SectionHeaderPlaceholder />
    <IconRowLoadingIndicator />
    <View style={styles.banner}>
      <BannerLoadingIndicator />
    </View>
    <SectionHeaderPlaceholder />
    <ItemRowLoadingIndicator />
  </>
);

const styles = StyleSheet.create({
  // Only for screen readers. Other users see the tab's name below.
  unseen: {position: 'absolute', width: 1, height: 1, overflow: 'hidden'},
  banner: {marginTop: spacing.spacing2x},
  // Space below the last section, so that neither the bar with the credit nor a toast covers the section.
  foot: {height: 90 - spacing.spacing2x + TOAST_SPACE},
});
