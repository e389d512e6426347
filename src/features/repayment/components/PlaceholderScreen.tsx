import {StyleSheet, View} from 'react-native';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {translate} from '#/localisation/i18n';
import {colors, spacing} from '#/theme/theme';

/** Stands for a screen that is still on its way, with a shape for each of its parts. */
export function PlaceholderScreen({heights}: {heights: number[]}) {
  return (
    <View aria-label={translate('ui_loading')} role="progressbar" style={styles.screen}>
      {heights.map((height, part) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never change
        <FadingPlaceholder key={part} style={[styles.placeholder, {height}]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: spacing.spacing2x,
    padding: spacing.gutter,
    backgroundColor: colors.background,
  },
  placeholder: {borderRadius: spacing.spacing1x},
});
