import {StyleSheet, Text, View} from 'react-native';
import type {VirtualCard} from '#/api/types/inStore';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {MastercardMark} from '#/svg/marks/MastercardMark';
import {TavuMark} from '#/svg/marks/TavuMark';
import {colors, shadows, spacing} from '#/theme/theme';
import {CardBackground} from './CardBackground';
import {VirtualCardVisualItem} from './VirtualCardVisualItem';

type VirtualCardVisualizationProps = Pick<VirtualCard, 'cardNumber' | 'validDate' | 'cvv2'> & {
  /** The formatted amount, such as "$1,234.50". The card shows only its whole pesos. */
  amount: string;
  inStore?: boolean;
  showPinkOtt?: boolean;
  isPushProvisioningEnabled?: boolean;
};

/**
 * A virtual card that looks like a physical one. If it is in the phone's wallet, only its last four digits
 * are shown.
 */
export function VirtualCardVisualization({
  cardNumber,
  validDate,
  cvv2,
  amount,
  inStore = false,
  showPinkOtt = false,
  isPushProvisioningEnabled = false,
}: VirtualCardVisualizationProps) {
  const isInWallet = inStore && isPushProvisioningEnabled;
  const lastFour = cardNumber.slice(-4);
  return (
    // With a new `key`, the values of another card start hidden.
    <View key={cardNumber} style={styles.card}>
      <CardBackground design={isInWallet || showPinkOtt ? 'pink' : 'blue'} />
      <View style={styles.row}>
        <TavuMark size={36} />
        {!isInWallet && <Text style={styles.amount}>{amount.replace(/\.\d\d$/, '')}</Text>}
      </View>
      {!isInWallet && (
        <VirtualCardVisualItem
          body={cardNumber}
          mask={`**** **** **** ${lastFour}`}
          title={translate('ott_card_number')}
        />
      )}
      <View style={styles.row}>
        {isInWallet ? (
          <View>
            <Text style={styles.title}>{translate('pre_auth_last_four')}</Text>
            <Text style={styles.lastFour}>····{lastFour}</Text>
          </View>
        ) : (
          <View style={styles.values}>
            <VirtualCardVisualItem
              body={validDate}
              mask={validDate}
              title={translate('ott_card_expiry')}
            />
            <VirtualCardVisualItem
              body={cvv2}
              mask="***"
              title={translate('ott_card_security_code')}
            />
          </View>
        )}
        <MastercardMark size={44} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 400,
    minHeight: 216,
    alignSelf: 'center',
    justifyContent: 'space-between',
    padding: spacing.spacing2x,
    borderRadius: spacing.spacing2x,
    overflow: 'hidden',
    boxShadow: shadows.card,
  },
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  amount: {...textStyles.value, color: colors.surface},
  values: {flexDirection: 'row', gap: spacing.spacing1x},
  title: {...textStyles.caption, color: colors.surface},
  lastFour: {...textStyles.label, letterSpacing: 1, color: colors.surface},
});
