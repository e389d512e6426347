import {StyleSheet, View} from 'react-native';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {spacing} from '#/theme/theme';

/** The skeleton of the search results. */
export function SearchLoadingContainer() {
  return (
    <View>
      {[1, 2, 3].map(row => (
        <View key={row} style={styles.row}>
          <FadingPlaceholder style={styles.tile} />
          <View style={styles.texts}>
            <FadingPlaceholder style={styles.title} />
            <FadingPlaceholder style={styles.subtitle} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    paddingHorizontal: spacing.homeScreenPadding,
    paddingVertical: 10,
  },
  tile: {width: 56, height: 56, borderRadius: spacing.spacing1x},
  texts: {flex: 1, gap: spacing.spacing1x},
  title: {width: '60%', height: 14, borderRadius: 7},
  subtitle: {width: '40%', height: 10, borderRadius: 5},
});
