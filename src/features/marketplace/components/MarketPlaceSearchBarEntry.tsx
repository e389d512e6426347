import {StyleSheet, View} from 'react-native';
import {SearchEntry} from '#/components/fields/SearchEntry';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {colors, shadows, spacing} from '#/theme/theme';

export function MarketPlaceSearchBarEntry({showShadow}: {showShadow: boolean}) {
  return (
    <View style={[styles.bar, showShadow && styles.raised]}>
      <SearchEntry
        onPress={() => navigate({routeName: 'MarketplaceSearch'})}
        text={translate('marketplace_search_bar_placeholder')}
      />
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
});
