/*
 * Draws a card with a wallet icon, the balance followed by a translated phrase, and an arrow. It
 * handles no presses and keeps no open or closed state; the caller expresses that through `arrow`
 * and `children`.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';
import {DownArrow} from './DownArrow';
import {ElevatedContainer} from './ElevatedContainer';
import {textStyles} from './textStyles';

type PurchasingPowerProps = {
  balance: string;
  /**
   * Left out, it becomes a down arrow; null removes the arrow, since defaults apply to undefined
   * alone.
   */
  arrow?: ReactNode;
  /** Goes on under the balance. */
  children?: ReactNode;
};

export function PurchasingPower({balance, arrow = <DownArrow />, children}: PurchasingPowerProps) {
  return (
    <ElevatedContainer customStyles={styles.card}>
      <View style={styles.row}>
        <Icon color={customColors.tavuBlue} name="wallet" size={24} />
        <Text style={[textStyles.bold, styles.text]}>
          {balance} {translate('in_store_purchasing_power')}
        </Text>
        <View>{arrow}</View>
      </View>
      {children}
    </ElevatedContainer>
  );
}

/**
 * `flex: 1` on the text pushes the arrow to the end of the row.
 */
const styles = StyleSheet.create({
  card: {marginVertical: spacing.spacing1x, gap: spacing.spacingOneAndHalfx},
  row: {
    minHeight: spacing.spacing3x,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
  },
  text: {flex: 1},
});
