import {StyleSheet, View} from 'react-native';
import {NavigationBack} from '#/components/headers/NavigationBack';
import {NavigationIconButton} from '#/components/headers/NavigationIconButton';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

type MarketplaceTopNavProps = {title: string; navBack: () => void; navForward: () => void};

/** A header with a back button, a title and a search button. */
export function MarketplaceTopNav({title, navBack, navForward}: MarketplaceTopNavProps) {
  return (
    <View style={styles.bar}>
      <NavigationBack onPress={navBack} />
      <ScreenTitle numberOfLines={1} style={styles.title}>
        {title}
      </ScreenTitle>
      <NavigationIconButton icon="search" label={translate('search_title')} onPress={navForward} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.spacingHalfx,
  },
  title: {flex: 1, textAlign: 'center'},
});
