import {StyleSheet, Text, View} from 'react-native';
import type {BadgeType} from '#/api/types/badge';
import type {CardMainSectionType} from '#/api/types/home';
import {getDisplayBadge} from '#/components/badges/badges';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {useHasRoute} from '#/core/navigation';
import {spacing} from '#/theme/theme';
import {type CardItem, labelOf} from '../cards/cardItem';
import {CardCarousel} from './CardCarousel';
import {CardGridSection} from './CardGridSection';
import {CardSection} from './CardSection';
import {CardSectionDivider} from './CardSectionDivider';
import {CardSnapCarousel} from './CardSnapCarousel';
import type {LayoutProps} from './layout';
import {PillListView} from './PillListView';
import {ProductsListView} from './ProductsListView';
import {SectionBanner} from './SectionBanner';

export type SecondaryCta = {
  buttonText: string;
  /** Where it leads. Unless the app knows the place, there is no link. */
  routeName: string;
  onClick: () => void;
};

type SectionBodyProps<Item extends CardItem> = LayoutProps<Item> & {
  /** The app draws no cards for a type that it doesn't know. */
  sectionType?: CardMainSectionType | null;
};

type CardMainSectionProps<Item extends CardItem> = SectionBodyProps<Item> & {
  sectionTitle: string;
  badge?: BadgeType | null;
  /** The link beside the title. */
  secondaryCTA?: SecondaryCta | null;
  isLastSection: boolean;
  /** Gets the name of a card that is offered only to people with credit, in place of a press. */
  onClickOverride: (name: string) => void;
};

export function CardMainSection<Item extends CardItem>({
  cardItems,
  onCardClick,
  sectionType,
  sectionTitle,
  badge,
  secondaryCTA,
  isLastSection,
  onClickOverride,
}: CardMainSectionProps<Item>) {
  if (cardItems.length === 0) {
    return null;
  }
  const clickHandler = (card: Item) =>
    card.disabled ? onClickOverride(labelOf(card)) : onCardClick(card);
  return (
    <View>
      <View style={styles.titleRow}>
        <View style={styles.titleAndBadge}>
          {sectionTitle !== '' && (
            <Text aria-level={2} numberOfLines={2} role="heading" style={textStyles.title}>
              {sectionTitle}
            </Text>
          )}
          {getDisplayBadge(badge)}
        </View>
        {secondaryCTA && <SecondaryLink {...secondaryCTA} />}
      </View>
      <SectionBody
        cardItems={cardItems}
        // What takes the place of placeholders starts afresh, on its first page.
        key={`${sectionType} ${cardItems.length}`}
        onCardClick={clickHandler}
        sectionType={sectionType}
      />
      {!isLastSection && <CardSectionDivider />}
    </View>
  );
}

function SecondaryLink({buttonText, onClick, routeName}: SecondaryCta) {
  return (
    useHasRoute(routeName) && (
      <MultiplatformPressable onPress={onClick} style={styles.link}>
        <Text numberOfLines={1} style={styles.linkText}>
          {buttonText}
        </Text>
      </MultiplatformPressable>
    )
  );
}

function SectionBody<Item extends CardItem>({sectionType, ...layout}: SectionBodyProps<Item>) {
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
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  titleRow: {
    minHeight: 44,
    marginTop: spacing.spacingOneAndHalfx,
    paddingHorizontal: spacing.homeScreenPadding,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
  },
  // Beside a long title there is no room for the badge, but below it there is.
  titleAndBadge: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.spacing1x,
    rowGap: spacing.spacingHalfx,
    marginVertical: spacing.spacing1x,
  },
  link: {maxWidth: '50%', minHeight: 44, justifyContent: 'center'},
  linkText: {...textStyles.body, textAlign: 'right', color: readableBlue},
  inset: {
    paddingHorizontal: spacing.homeScreenPadding,
    // The room between two rows isn't needed after the last.
    marginBottom: -spacing.spacing1x,
  },
});
