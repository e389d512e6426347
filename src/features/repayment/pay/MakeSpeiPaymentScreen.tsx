import {useState} from 'react';
import {Text} from 'react-native';
import type {PaymentHeader} from '#/api/types/payments';
import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {TextButton} from '#/components/buttons/TextButton';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {LinkText} from '#/components/text/LinkText';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {settings} from '#/platform/settings';
import {PaymentDetails} from './PaymentDetails';
import {PaymentHeaderLoader} from './PaymentHeaderLoader';
import {SpeiPaymentMethodContainer} from './SpeiPaymentMethodContainer';
import {useCopiedDetail} from './useCopiedDetail';
import {getOpeningAmount} from './useRepaymentAmount';

function MakeSpeiPayment({paymentHeader}: {paymentHeader: PaymentHeader}) {
  // Copying is only reported to analytics on the main payment screen.
  const clipboard = useCopiedDetail({isReported: false});
  const {header, notice, speiRepaymentDetails: speiDetails} = paymentHeader;
  const {clabe} = speiDetails;
  const amountE5 = getOpeningAmount(paymentHeader);
  // When the user returns from their bank, the transfer may already have lowered the debt.
  const [transferredE5] = useState(amountE5);
  const dueDate = (header ?? notice)?.dateValue;
  const finish = () =>
    navigate({routeName: 'RepaymentConfirmation', params: {amountE5: transferredE5}});
  return (
    <ScreenWithFooter
      footer={
        <>
          <FlatButtonLarge
            onPress={() => clipboard.copy('clabe', clabe)}
            text={translate(
              clipboard.copiedText === clabe
                ? 'repayment_clabe_copy_copied'
                : 'repayment_clabe_copy',
            )}
          />
          <TextButton onPress={finish} text={translate('repayment_button_complete')} />
        </>
      }
    >
      <RepaymentHeader title={translate('repayment_spei_header')} />
      <Text style={textStyles.label}>
        {translate('repayment_complete_payment_description', {amount: formatAmount(amountE5)})}
      </Text>
      <SpeiPaymentMethodContainer
        amountE5={amountE5}
        amountLabel={header?.amountLabel ?? translate('repayment_amount_owed')}
        bank={speiDetails.bank}
        clipboard={clipboard}
        speiDetails={speiDetails}
      >
        {dueDate && (
          <PaymentDetails
            label={header?.dateLabel ?? translate('repayment_due_date')}
            value={dueDate}
          />
        )}
      </SpeiPaymentMethodContainer>
      <Text style={textStyles.body}>
        <LinkText address={settings.paymentHelpAddress}>
          {translate('repayment_complete_payment_help')}
        </LinkText>
      </Text>
    </ScreenWithFooter>
  );
}

/** Shows the account and the amount for a bank transfer. Links open this screen. */
export function MakeSpeiPaymentScreen() {
  return (
    <PaymentHeaderLoader>
      {paymentHeader => <MakeSpeiPayment paymentHeader={paymentHeader} />}
    </PaymentHeaderLoader>
  );
}
