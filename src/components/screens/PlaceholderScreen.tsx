import {StyleSheet} from 'react-native';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {colors, spacing} from '#/theme/theme';

/** Stands for a screen that is still on its way, with a shape for each of its parts. */
export function PlaceholderScreen({heights}: {heights: number[]}) {
  return <PlaceholderRows heights={heights} style={styles.screen} />;
}

const styles = StyleSheet.create({
  screen: {flex: 1, padding: spacing.gutter, backgroundColor: colors.background},
});
