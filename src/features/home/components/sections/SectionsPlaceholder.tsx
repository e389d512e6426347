import {StyleSheet, View} from 'react-native';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {CardSectionDivider} from '#/components/products/CardSectionDivider';
import {getPlaceholderProducts} from '#/components/products/getPlaceholderProducts';
import {spacing} from '#/theme/theme';
import {CardGridSection} from './CardGridSection';
import {PillListView} from './PillListView';

const noPress = () => {};

/** Shown until we know what the first sections are. */
export function SectionsPlaceholder() {
  return (
    <View aria-hidden>
      <FadingPlaceholder style={styles.title} />
      <CardGridSection
        addHomeScreenPadding
        cardItems={getPlaceholderProducts(10)}
        onCardClick={noPress}
      />
      <CardSectionDivider />
      <FadingPlaceholder style={styles.title} />
      <PillListView cardItems={getPlaceholderProducts(4)} onCardClick={noPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The placeholder of a section's title.
  title: {
    width: 160,
    height: 16,
    marginTop: 26,
    marginBottom: 14,
    marginHorizontal: spacing.homeScreenPadding,
    borderRadius: spacing.spacing1x,
  },
});
