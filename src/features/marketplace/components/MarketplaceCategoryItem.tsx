import {StyleSheet, Text, View} from 'react-native';
import {RemoteImage} from '#/components/cards/RemoteImage';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

type MarketplaceCategoryItemProps = {
  imageUrl?: string;
  imageAspectRatio?: number;
  title?: string;
};

/** A tile for a category or a collection. */
export function MarketplaceCategoryItem({
  imageUrl,
  imageAspectRatio = 1,
  title,
}: MarketplaceCategoryItemProps) {
  return (
    <View style={styles.tile}>
      <RemoteImage style={[styles.picture, {aspectRatio: imageAspectRatio}]} uri={imageUrl} />
      {!!title && (
        <Text numberOfLines={2} style={textStyles.body}>
          {title}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {gap: spacing.spacingHalfx},
  picture: {width: '100%', borderRadius: spacing.spacing1x},
});
