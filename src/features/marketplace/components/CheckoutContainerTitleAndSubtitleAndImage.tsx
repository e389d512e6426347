import {StyleSheet, Text, View} from 'react-native';
import {CardIcon} from '#/components/cards/CardIcon';
import {EditableBox} from '#/components/fields/EditableBox';
import {textStyles} from '#/components/text/textStyles';
import {colors, shadows, spacing} from '#/theme/theme';

type CheckoutContainerTitleAndSubtitleAndImageProps = {
  title: string;
  subtitle: string;
  ThumbnailUrl?: string | null;
};

export function CheckoutContainerTitleAndSubtitleAndImage({
  title,
  subtitle,
  ThumbnailUrl,
}: CheckoutContainerTitleAndSubtitleAndImageProps) {
  return (
    <EditableBox title={title}>
      <View style={styles.row}>
        <CardIcon containerStyle={styles.frame} icon={ThumbnailUrl} imageStyle={styles.image} />
        <Text style={[textStyles.title, styles.subtitle]}>{subtitle}</Text>
      </View>
    </EditableBox>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  frame: {
    borderRadius: spacing.spacing1x,
    backgroundColor: colors.surface,
    boxShadow: shadows.small,
  },
  image: {width: 64, height: 64, borderRadius: spacing.spacing1x},
  subtitle: {flex: 1},
});
