import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import type {BadgeType} from '#/api/types/badge';
import type {CardMainSectionType} from '#/api/types/home';
import {getDisplayBadge} from '#/components/badges/badges';
import {CardSectionDivider} from '#/components/products/CardSectionDivider';
import {type CardItem, labelOf} from '#/components/products/cardItem';
import {ProductsListView} from '#/components/products/ProductsListView';
import {type SecondaryCta, SectionHeader} from '#/components/products/SectionHeader';
import {BannerEntryPoint} from '#/features/bill-pay/entry/BannerEntryPoint';
import {EmbeddedBannerEntryPoint} from '#/features/bill-pay/entry/EmbeddedBannerEntryPoint';
import {spacing} from '#/theme/theme';
import {CardCarousel} from './CardCarousel';
import {CardGridSection} from './CardGridSection';
import {CardSection} from './CardSection';
import {CardSnapCarousel} from './CardSnapCarousel';
import type {LayoutProps} from './layout';
import {PillListView} from './PillListView';
import {SectionBanner} from './SectionBanner';

type SectionBodyProps<Item extends CardItem> = LayoutProps<Item> & {
  /** The layout of the section. If the app doesn't know the type, no cards are shown. */
  sectionType?: CardMainSectionType | null;
};

type CardMainSectionProps<Item extends CardItem> = SectionBodyProps<Item> & {
  sectionTitle: string;
  badge?: BadgeType | null;
  /** The link beside the section's title. */
  secondaryCTA?: SecondaryCta | null;
  /** A further section below a grid. Only the entry point for bills is supported. */
  embeddedSecondarySection?: CardMainSectionType | null;
  isLastSection: boolean;
  /** Called instead of `onCardClick` if the pressed card requires credit. The argument is the card's name. */
  onClickOverride: (name: string) => void;
};

export function CardMainSection<Item extends CardItem>({
  cardItems,
  onCardClick,
  sectionType,
  sectionTitle,
  badge,
  secondaryCTA,
  embeddedSecondarySection,
  isLastSection,
  onClickOverride,
}: CardMainSectionProps<Item>) {
  if (cardItems.length === 0) {
    return sectionType === 'MEDIUM_BANNER' ? (
      <BannerEntryPoint isLastSection={isLastSection} sectionTitle={sectionTitle} />
    ) : null;
  }
  const clickHandler = (card: Item) =>
    card.disabled ? onClickOverride(labelOf(card)) : onCardClick(card);
  return (
    <View>
      <SectionHeader badge={getDisplayBadge(badge)} link={secondaryCTA} title={sectionTitle} />
      <SectionBody
        cardItems={cardItems}
        // The key changes when the cards replace the placeholders, so that a carousel starts on its first
        // page.
        key={`${sectionType} ${cardItems.length}`}
        onCardClick={clickHandler}
        sectionType={sectionType}
      />
      {sectionType === 'GRID' && embeddedSecondarySection === 'MEDIUM_BANNER' && (
        <EmbeddedBannerEntryPoint />
      )}
      {!isLastSection && <CardSectionDivider />}
    </View>
  );
}

/** Renders the cards in the layout of the section. A known type without a case is a type error. */
function SectionBody<Item extends CardItem>({
  sectionType,
  ...layout
}: SectionBodyProps<Item>): ReactElement | null {
  switch (sectionType) {
    case 'CAROUSEL':
      return <CardCarousel {...layout} />;
    case 'SNAP_CAROUSEL':
      return <CardSnapCarousel {...layout} />;
    case 'PILL_LIST':
      return <PillListView {...layout} />;
    case 'BANNER':
    case 'TALL_BANNER':
      return <SectionBanner {...layout} />;
    case 'LARGE_GRID':
      return <CardGridSection {...layout} addHomeScreenPadding iconPadding={20} splits="33.33%" />;
    case 'GRID':
      return <CardGridSection {...layout} addHomeScreenPadding />;
    case 'INDIVIDUAL_PRODUCTS':
      return (
        <View style={styles.inset}>
          <CardSection {...layout} />
        </View>
      );
    case 'LIST':
      return (
        <ProductsListView
          onProductPress={layout.onCardClick}
          products={layout.cardItems}
          showSubtitle
        />
      );
    case 'MEDIUM_BANNER':
    case null:
    case undefined:
      return null;
  }
}

const styles = StyleSheet.create({
  inset: {
    paddingHorizontal: spacing.homeScreenPadding,
    // Removes the gap below the last row of cards.
    marginBottom: -spacing.spacing1x,
  },
});
