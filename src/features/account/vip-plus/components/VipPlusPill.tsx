import {StyleSheet, Text, View} from 'react-native';
import {GoldBackground} from '#/components/cards/GoldBackground';
import {textColorOnGold} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

/** A golden badge with the name of the subscription. */
export function VipPlusPill() {
  return (
    <View style={styles.pill}>
      <GoldBackground />
      <Text style={styles.name}>{translate('vip_plus')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    paddingHorizontal: spacing.spacing2x,
    paddingVertical: spacing.spacingHalfx,
    borderRadius: spacing.spacing2x,
    overflow: 'hidden',
  },
  name: {...textStyles.title, color: textColorOnGold},
});
