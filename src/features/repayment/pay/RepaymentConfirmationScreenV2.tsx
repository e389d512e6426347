import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {showAmount} from '#/localisation/money';
import {ConfirmationIllustration} from '#/svg/illustrations/ConfirmationIllustration';
import {spacing} from '#/theme/theme';
import {RepaymentHeader} from '../components/RepaymentHeader';
import {ScreenWithFooter} from '../components/ScreenWithFooter';

/** The receipt of a payment by card. */
export function RepaymentConfirmationScreenV2() {
  const {amountE5, date, isDebitCard, method} = useSelector(
    ({repayment}: RootState) => repayment.paymentDetails,
  );
  return (
    <ScreenWithFooter
      footer={
        <FlatButtonLarge
          onPress={() => navigate({routeName: 'Home'})}
          text={translate('repayment_confirmation_cta_v2')}
        />
      }
    >
      <View style={styles.thanks}>
        <ConfirmationIllustration />
        <ScreenTitle style={styles.centered}>{translate('repayment_confirmation_v2')}</ScreenTitle>
      </View>
      {isDebitCard && (
        <ElevatedContainer customStyles={styles.details}>
          <RepaymentHeader title={translate('repayment_confirmation_screen_detail_title')} />
          <Detail
            label={translate('repayment_confirmation_screen_payment_date_title')}
            value={date}
          />
          <Detail
            label={translate('repayment_confirmation_screen_payment_method_title')}
            value={method}
          />
          <Detail
            isTotal
            label={translate('repayment_confirmation_screen_payment_amount_title')}
            value={showAmount(amountE5 ?? 0)}
          />
        </ElevatedContainer>
      )}
    </ScreenWithFooter>
  );
}

type DetailProps = {label: string; value?: string; isTotal?: boolean};

function Detail({label, value, isTotal = false}: DetailProps) {
  return (
    <View style={styles.row}>
      <Text style={textStyles.body}>{label}</Text>
      <Text style={isTotal ? textStyles.value : textStyles.bold}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  thanks: {alignItems: 'center', gap: spacing.spacing3x},
  centered: {textAlign: 'center'},
  details: {gap: spacing.spacingOneAndHalfx},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing2x,
  },
});
