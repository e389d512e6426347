import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {spacing} from '#/theme/theme';

type GridProps = {
  children?: ReactNode;
  /** Centres the grid itself, not its items. */
  alignGridItemsCenter?: boolean;
  addHomeScreenPadding?: boolean;
  addHomeScreenHeight?: boolean;
};

/** A row of `GridItem`s that wraps. */
export function Grid({
  children,
  alignGridItemsCenter = false,
  addHomeScreenPadding = false,
  addHomeScreenHeight = false,
}: GridProps) {
  return (
    <View
      style={[
        styles.grid,
        alignGridItemsCenter && styles.centered,
        addHomeScreenPadding && styles.homeScreenPadding,
        addHomeScreenHeight && styles.homeScreenHeight,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // The negative margin offsets the padding of the outer items, so that their content aligns with the rest of
  // the screen.
  grid: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -spacing.spacingHalfx},
  centered: {alignSelf: 'center'},
  homeScreenPadding: {marginHorizontal: spacing.homeScreenPadding - spacing.spacingHalfx},
  homeScreenHeight: {maxHeight: 3 * spacing.spacing9x},
});
