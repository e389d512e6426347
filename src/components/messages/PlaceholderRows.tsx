import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {FadingPlaceholder} from './FadingPlaceholder';

const ROW_GAP = spacing.spacing2x;

/**
 * Returns the total height of the placeholder rows. Give this height to the error message that replaces them,
 * to avoid a layout shift.
 */
export const getRowsHeight = (heights: number[]): number =>
  heights.reduce((total, height) => total + (total && ROW_GAP) + height, 0);

type PlaceholderRowsProps = {heights: number[]; style?: StyleProp<ViewStyle>};

/** Reserves the space for a list or a page that is loading. Shows a grey shape for each height. */
export function PlaceholderRows({heights, style}: PlaceholderRowsProps) {
  return (
    <View aria-label={translate('ui_loading')} role="progressbar" style={[styles.rows, style]}>
      {heights.map((height, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never change
        <FadingPlaceholder key={row} style={[styles.row, {height}]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: {gap: ROW_GAP},
  row: {borderRadius: spacing.spacing1x},
});
