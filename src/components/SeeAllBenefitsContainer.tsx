/*
 * Renders a card that is pressable as a whole, with a membership badge, a label and a chevron. The
 * badge depends on `status`, while the press handler comes from the caller unchanged.
 */
import {StyleSheet, Text} from 'react-native';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {ElevatedContainer} from './ElevatedContainer';
import {MultiplatformPressable} from './MultiplatformPressable';
import {textStyles} from './textStyles';
import {VipBadgeStandalone} from './VipBadgeStandalone';
import {VipPlusBadgeStandalone} from './VipPlusBadgeStandalone';

/**
 * Exactly 'VIP_PLUS' selects the plus badge. Every other status, including a missing one or
 * 'vip_plus' in lower case, gets the plain VIP badge.
 */
type SeeAllBenefitsContainerProps = {label: string; onPress: () => void; status?: string};

export function SeeAllBenefitsContainer({label, onPress, status}: SeeAllBenefitsContainerProps) {
  return (
    <MultiplatformPressable onPress={onPress} style={styles.target}>
      <ElevatedContainer customStyles={styles.row}>
        {status === 'VIP_PLUS' ? <VipPlusBadgeStandalone /> : <VipBadgeStandalone />}
        <Text style={[textStyles.body, styles.label]}>{label}</Text>
        <Icon color={customColors.tavuGray} name="chevron-right" size={24} />
      </ElevatedContainer>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  target: {marginTop: spacing.spacing3x},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  label: {flex: 1},
});
