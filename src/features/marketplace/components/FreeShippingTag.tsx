import {StyleSheet, Text} from 'react-native';
import {BadgeFrame} from '#/components/badges/BadgeFrame';
import {darkenForWhiteText} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {colors, spacing} from '#/theme/theme';

/** `isShort` hides the text, for places with little room. */
export function FreeShippingTag({isShort = false}: {isShort?: boolean}) {
  const text = translate('free_shipping');
  return (
    <BadgeFrame accessibilityLabel={isShort ? text : undefined} style={styles.tag}>
      <Icon color={colors.surface} name="truck" size={13} />
      {!isShort && <Text style={[textStyles.badge, styles.text]}>{text}</Text>}
    </BadgeFrame>
  );
}

const styles = StyleSheet.create({
  tag: {borderRadius: spacing.spacingHalfx, backgroundColor: darkenForWhiteText('#02C97B')},
  text: {color: colors.surface},
});
