import {memo, type ReactElement, type Ref} from 'react';
import {FlatList, type ScrollViewProps, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {AppSectionStructure} from '#/api/types/home';
import {ErrorBoundary} from '#/components/messages/ErrorBoundary';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {CardSectionDivider} from '#/components/products/CardSectionDivider';
import {NoProducts} from '#/components/products/NoProducts';
import {SectionHeader} from '#/components/products/SectionHeader';
import type {RootState} from '#/core/state';
import {getHomeScreenSections} from '#/session/featureActions';
import {spacing} from '#/theme/theme';
import {getInStoreScreenSections} from '../../actions';
import {getInStoreSection, getSection, getSectionsError} from '../../selectors';
import {showCardTooltip} from '../showCardTooltip';
import {CardMainSection} from './CardMainSection';
import {mapAppSection, mapInStoreSection} from './describeSection';
import {getSecondaryCta} from './getSecondaryCta';
import {openCard} from './openCard';
import {ReferralSection} from './ReferralSection';
import {SectionsPlaceholder} from './SectionsPlaceholder';

type SectionProps = {
  entry: AppSectionStructure;
  inStore: boolean;
  isLastSection: boolean;
};

/**
 * One section of the home screen. It subscribes only to its own data, so that the response for another
 * section doesn't re-render it.
 */
const Section = memo(function Section({entry, inStore, isLastSection}: SectionProps) {
  const section = useSelector(
    (state: RootState) =>
      (inStore ? getInStoreSection(state, entry.number) : getSection(state, entry.number))?.section,
  );
  const errorMessage = useSelector((state: RootState) =>
    getSectionsError(state, inStore, entry.number),
  );
  const hasMarketplace = useSelector(({bootstrap}: RootState) =>
    Boolean(bootstrap.payload?.showMarketplaceTab),
  );
  if (!section && errorMessage) {
    return (
      <>
        <SectionHeader title={entry.title ?? ''} />
        <FailedPart inStore={inStore} message={errorMessage} />
        {!isLastSection && <CardSectionDivider />}
      </>
    );
  }
  return (
    <CardMainSection
      {...(inStore ? mapInStoreSection(entry, section) : mapAppSection(entry, section))}
      badge={section?.badge}
      embeddedSecondarySection={inStore ? null : section?.embeddedSecondarySection}
      isLastSection={isLastSection}
      onCardClick={item => section && openCard(item, section)}
      onClickOverride={showCardTooltip}
      secondaryCTA={getSecondaryCta(section, hasMarketplace)}
    />
  );
});

/** The error of a section, or of the list of sections, with a retry button. */
function FailedPart({inStore, message}: {inStore: boolean; message: string}) {
  const dispatch = useDispatch();
  return (
    <View style={styles.errorMessage}>
      <RetryNotice
        message={message}
        onRetry={() => dispatch(inStore ? getInStoreScreenSections() : getHomeScreenSections(1))}
      />
    </View>
  );
}

/**
 * The number of sections above the referrals section. If there are fewer, the referrals are shown at the end.
 */
const SECTIONS_BEFORE_REFERRALS = 3;

type AppSectionsProps = {
  inStore: boolean;
  /** The content above the sections, which scrolls with them. */
  subheader: ReactElement;
  renderScrollComponent: (props: ScrollViewProps) => ReactElement<ScrollViewProps>;
  ref?: Ref<FlatList>;
};

/** The sections of the online or the in-store view. Only those near the viewport are rendered. */
export function AppSections({inStore, subheader, ...list}: AppSectionsProps) {
  const structure = useSelector(({homeScreen}: RootState) =>
    inStore ? homeScreen.inStoreSectionsStructure : homeScreen.appSectionsStructure,
  );
  const hasReferralSection = useSelector(
    ({referral}: RootState) => !inStore && Boolean(referral.programInfoV2?.accountEntryPoint),
  );
  const errorMessage = useSelector((state: RootState) => getSectionsError(state, inStore));
  const count = structure?.length ?? 0;
  return (
    <FlatList
      {...list}
      data={structure}
      initialNumToRender={2}
      // The index is part of the key, because a view may contain the same section twice.
      keyExtractor={({number}, index) => `${inStore ? 'in-store' : 'online'} ${index} ${number}`}
      ListEmptyComponent={
        structure ? (
          <NoProducts />
        ) : errorMessage ? (
          <FailedPart inStore={inStore} message={errorMessage} />
        ) : (
          <SectionsPlaceholder inStore={inStore} />
        )
      }
      ListFooterComponent={structure && <View style={styles.footer} />}
      ListHeaderComponent={subheader}
      // Rendering more sections at a time would make scrolling stutter, because each has many cards.
      maxToRenderPerBatch={1}
      renderItem={({index, item}) => (
        <>
          <ErrorBoundary isPart>
            <Section entry={item} inStore={inStore} isLastSection={index === count - 1} />
          </ErrorBoundary>
          {hasReferralSection && index + 1 === Math.min(count, SECTIONS_BEFORE_REFERRALS) && (
            <ErrorBoundary isPart>
              <ReferralSection />
            </ErrorBoundary>
          )}
        </>
      )}
      windowSize={5}
    />
  );
}

const styles = StyleSheet.create({
  errorMessage: {marginTop: spacing.spacing2x, marginHorizontal: spacing.homeScreenPadding},
  footer: {height: spacing.spacing3x},
});
