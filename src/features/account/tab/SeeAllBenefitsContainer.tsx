import {StyleSheet, Text} from 'react-native';
import {VipBadgeStandalone, VipPlusBadgeStandalone} from '#/components/badges/vipBadges';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';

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
