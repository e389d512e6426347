import {StyleSheet, View} from 'react-native';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {spacing} from '#/theme/theme';

export function BannerLoadingIndicator() {
  return <FadingPlaceholder style={styles.banner} />;
}

export function IconRowLoadingIndicator() {
  return (
    <View style={[styles.row, styles.icons]}>
      {[1, 2, 3, 4, 5].map(icon => (
        <View key={icon} style={styles.category}>
          <FadingPlaceholder style={styles.icon} />
          <FadingPlaceholder style={styles.categoryName} />
        </View>
      ))}
    </View>
  );
}

/**
 * The placeholder for a carousel of products. With `inColumns`, the placeholder for a row of a list with two
 * columns.
 */
export function ItemRowLoadingIndicator({inColumns = false}: {inColumns?: boolean}) {
  return (
    <View style={styles.row}>
      {(inColumns ? [1, 2] : [1, 2, 3, 4]).map(item => (
        <ItemGridLoadingIndicator key={item} />
      ))}
    </View>
  );
}

function ItemGridLoadingIndicator() {
  return (
    <View style={styles.item}>
      <FadingPlaceholder style={styles.picture} />
      <FadingPlaceholder style={[styles.text, styles.price]} />
      <FadingPlaceholder style={styles.text} />
      <FadingPlaceholder style={styles.text} />
    </View>
  );
}

export function SearchItemLoadingIndicator() {
  return (
    <View style={styles.searchItem}>
      <FadingPlaceholder style={styles.thumbnail} />
      <View style={styles.texts}>
        <FadingPlaceholder style={[styles.text, styles.name]} />
        <FadingPlaceholder style={[styles.text, styles.searchPrice]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    aspectRatio: 2.15,
    marginHorizontal: spacing.gutter,
    marginBottom: spacing.spacing2x,
    borderRadius: spacing.spacing1x,
  },
  row: {
    flexDirection: 'row',
    overflow: 'hidden',
    paddingHorizontal: spacing.gutter,
    marginBottom: spacing.spacing2x,
  },
  icons: {gap: spacing.spacing1x, marginBottom: 0},
  category: {width: '21.8%', paddingVertical: spacing.spacingHalfx},
  icon: {aspectRatio: 1, borderRadius: spacing.spacing1x},
  categoryName: {
    height: 8,
    marginTop: spacing.spacingOneAndHalfx,
    marginBottom: spacing.spacingHalfx,
    marginHorizontal: spacing.spacing1x,
    borderRadius: spacing.spacingHalfx,
  },
  item: {width: 163.2, marginRight: spacing.gutter, gap: spacing.spacing1x},
  picture: {width: '100%', aspectRatio: 1, borderRadius: spacing.spacing1x},
  text: {width: 144, height: 12, borderRadius: 6},
  price: {width: 96},
  searchItem: {
    flexDirection: 'row',
    gap: spacing.spacingOneAndHalfx,
    paddingHorizontal: spacing.gutter,
    paddingVertical: spacing.spacing1x,
  },
  thumbnail: {width: 48, height: 48, borderRadius: spacing.spacing1x},
  texts: {flex: 1, justifyContent: 'space-evenly'},
  name: {width: '80%'},
  searchPrice: {width: '60%'},
});
