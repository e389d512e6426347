import {type DimensionValue, StyleSheet, View} from 'react-native';
import {Grid} from '#/components/cards/Grid';
import {GridItem} from '#/components/cards/GridItem';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {CardSectionDivider} from '#/components/products/CardSectionDivider';
import {SectionHeaderPlaceholder} from '#/components/products/SectionHeader';
import {spacing} from '#/theme/theme';

/** The skeleton of a view's first sections, shown until the list of sections has loaded. */
export const SectionsPlaceholder = ({inStore = false}) => (
  <View aria-hidden>
    <SectionHeaderPlaceholder />
    {inStore ? (
      <PlaceholderTiles count={6} splits="33.33%" />
    ) : (
      <PlaceholderTiles count={10} splits="20%" />
    )}
    <CardSectionDivider />
    <SectionHeaderPlaceholder />
    <Grid addHomeScreenPadding>
      {[1, 2, 3, 4].map(pill => (
        <GridItem key={pill} splits="50%">
          <FadingPlaceholder style={styles.pill} />
        </GridItem>
      ))}
    </Grid>
  </View>
);

const PlaceholderTiles = ({count, splits}: {count: number; splits: DimensionValue}) => (
  <View style={styles.grid}>
    <Grid addHomeScreenPadding>
      {Array.from({length: count}, (_, tile) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the tiles never change
        <GridItem key={tile} splits={splits}>
          <FadingPlaceholder style={styles.tile} />
          <FadingPlaceholder style={styles.name} />
        </GridItem>
      ))}
    </Grid>
  </View>
);

const styles = StyleSheet.create({
  // Aligns the placeholders with the tiles that replace them.
  grid: {marginHorizontal: -spacing.spacingHalfx},
  tile: {
    aspectRatio: 1,
    marginTop: spacing.spacingHalfx,
    marginHorizontal: spacing.spacingHalfx,
    borderRadius: spacing.spacing1x,
  },
  name: {
    height: 8,
    marginVertical: spacing.spacing1x,
    marginHorizontal: spacing.spacing1x,
    borderRadius: spacing.spacingHalfx,
  },
  pill: {aspectRatio: 2, borderRadius: spacing.spacing1x},
});
