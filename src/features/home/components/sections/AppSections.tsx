import {memo, type ReactElement, type Ref} from 'react';
import {FlatList, type ScrollViewProps, StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {AppSectionStructure} from '#/api/types/home';
import {FaultBoundary} from '#/components/messages/FaultBoundary';
import {CardDestinations} from '#/components/products/CardDestinations';
import {NoProducts} from '#/components/products/NoProducts';
import type {RootState} from '#/core/state';
import {spacing} from '#/theme/theme';
import {getInStoreSection, getSection} from '../../selectors';
import {CardMainSection} from './CardMainSection';
import {mapAppSection, mapInStoreSection} from './describeSection';
import {getSecondaryCta} from './getSecondaryCta';
import {openCard, openInStoreCard} from './openCard';
import {ReferralSection} from './ReferralSection';
import {SectionsPlaceholder} from './SectionsPlaceholder';

type SectionProps = {
  entry: AppSectionStructure;
  isLastSection: boolean;
  onClickOverride: (name: string) => void;
};

/** Only subscribes to its own section, so that an answer doesn't render the others again. */
const OnlineSection = memo(function OnlineSection({entry, ...others}: SectionProps) {
  const section = useSelector((state: RootState) => getSection(state, entry.number)?.section);
  return (
    <CardMainSection
      {...mapAppSection(entry, section)}
      {...others}
      badge={section?.badge}
      embeddedSecondarySection={section?.embeddedSecondarySection}
      onCardClick={item => section && openCard(item, section)}
      secondaryCTA={getSecondaryCta(section)}
    />
  );
});

const InStoreSection = memo(function InStoreSection({entry, ...others}: SectionProps) {
  const section = useSelector(
    (state: RootState) => getInStoreSection(state, entry.number)?.section,
  );
  return (
    <CardMainSection
      {...mapInStoreSection(entry, section)}
      {...others}
      badge={section?.badge}
      onCardClick={openInStoreCard}
      secondaryCTA={getSecondaryCta(section)}
    />
  );
});

/** Invitations are shown after this section, or after the last one if there are fewer. */
const SECTIONS_BEFORE_REFERRALS = 3;

type AppSectionsProps = {
  inStore: boolean;
  /** Shown above the sections, and scrolls with them. */
  subheader: ReactElement;
  onClickOverride: (name: string) => void;
  renderScrollComponent: (props: ScrollViewProps) => ReactElement<ScrollViewProps>;
  ref?: Ref<FlatList>;
};

/** The sections of one view. Only those near the window are drawn. */
export function AppSections({inStore, onClickOverride, subheader, ...list}: AppSectionsProps) {
  const structure = useSelector(({homeScreen}: RootState) =>
    inStore ? homeScreen.inStoreSectionsStructure : homeScreen.appSectionsStructure,
  );
  const hasReferralSection = useSelector(({referral}: RootState) =>
    Boolean(!inStore && referral.programInfoV2?.accountEntryPoint),
  );
  const Section = inStore ? InStoreSection : OnlineSection;
  const count = structure?.length ?? 0;
  return (
    <CardDestinations>
      <FlatList
        {...list}
        data={structure}
        initialNumToRender={2}
        // A view may show the same section in two places.
        keyExtractor={({number}, index) => `${inStore ? 'in-store' : 'online'} ${index} ${number}`}
        ListEmptyComponent={structure ? NoProducts : SectionsPlaceholder}
        ListFooterComponent={structure && <View style={styles.foot} />}
        ListHeaderComponent={subheader}
        // A section has many cards. Rendering more sections at a time would make scrolling stutter.
        maxToRenderPerBatch={1}
        renderItem={({index, item}) => (
          <>
            <FaultBoundary isPart>
              <Section
                entry={item}
                isLastSection={index === count - 1}
                onClickOverride={onClickOverride}
              />
            </FaultBoundary>
            {hasReferralSection && index + 1 === Math.min(count, SECTIONS_BEFORE_REFERRALS) && (
              <FaultBoundary isPart>
                <ReferralSection />
              </FaultBoundary>
            )}
          </>
        )}
        windowSize={5}
      />
    </CardDestinations>
  );
}

const styles = StyleSheet.create({
  foot: {height: spacing.spacing3x},
});
