import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {colors, customColors, shadows, spacing} from '#/theme/theme';

const color = readableColor(customColors.tertiaryText);

/** Looks like a field, but opens the search. */
export function MarketPlaceSearchBarEntry({showShadow}: {showShadow: boolean}) {
  return (
    <View style={[styles.bar, showShadow && styles.raised]}>
      <MultiplatformPressable
        onPress={() => navigate({routeName: 'MarketplaceSearch'})}
        style={styles.field}
      >
        <Icon color={color} name="search" size={20} />
        <Text numberOfLines={1} style={styles.text}>
          {translate('marketplace_search_bar_placeholder')}
        </Text>
      </MultiplatformPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    paddingHorizontal: spacing.gutter,
    paddingVertical: spacing.spacing1x,
    backgroundColor: colors.surface,
  },
  raised: {boxShadow: shadows.small},
  field: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.spacing2x,
    borderRadius: 22,
    backgroundColor: '#F0F0F0',
  },
  text: {...textStyles.body, flexShrink: 1, color},
});
