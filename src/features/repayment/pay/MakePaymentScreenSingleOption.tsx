import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {PaymentHeader} from '#/api/types/payments';
import {TextButton} from '#/components/buttons/TextButton';
import {ExpandingSection} from '#/components/screens/ExpandingSection';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {TextWithLink} from '#/components/text/TextWithLink';
import {textStyles} from '#/components/text/textStyles';
import {useSwappedHeading} from '#/components/text/useHeading';
import {DebitCardPaymentMethod} from '#/credit/cards/DebitCardPaymentMethod';
import {useCardChoice} from '#/credit/cards/useCardChoice';
import {getRepayment} from '#/credit/selectors';
import {translate} from '#/localisation/i18n';
import {settings} from '#/platform/settings';
import {spacing} from '#/theme/theme';
import {CardFooter} from './CardFooter';
import {PaymentHeaderLoader} from './PaymentHeaderLoader';
import {RepaymentAmountSingleOption} from './RepaymentAmountSingleOption';
import {SpeiPaymentMethodContainer} from './SpeiPaymentMethodContainer';
import {useCopiedDetail} from './useCopiedDetail';
import {useRepaymentAmount} from './useRepaymentAmount';

function MakePayment({paymentHeader}: {paymentHeader: PaymentHeader}) {
  const {isAwaitingNetworkRequest, validPaymentMethods} = useSelector(getRepayment);
  const amount = useRepaymentAmount(paymentHeader);
  const choice = useCardChoice();
  const clipboard = useCopiedDetail();
  const [paysByCard, setPaysByCard] = useState(false);
  const method = translate(
    paysByCard ? 'make_payment_payment_method_debit_card' : 'make_payment_payment_method_spei',
  );
  const heading = useSwappedHeading(method);

  return (
    <ScreenWithFooter
      footer={paysByCard && <CardFooter amount={amount} card={choice.chosenCard} />}
      isLocked={paysByCard && isAwaitingNetworkRequest}
    >
      <RepaymentAmountSingleOption amount={amount} />
      <ExpandingSection isOpen={paysByCard}>
        <View style={styles.section}>
          <Text {...heading} style={textStyles.title}>
            {method}
          </Text>
          {paysByCard ? (
            <DebitCardPaymentMethod choice={choice} />
          ) : (
            <SpeiPaymentMethodContainer
              amountE5={amount.amountE5}
              clipboard={clipboard}
              speiDetails={paymentHeader.speiRepaymentDetails}
            />
          )}
          {validPaymentMethods.includes('card') && (
            <TextButton
              onPress={() => setPaysByCard(!paysByCard)}
              style={styles.link}
              text={translate(
                paysByCard ? 'repayment_pay_with_spei' : 'repayment_pay_with_debit_card',
              )}
            />
          )}
          {!paysByCard && (
            <TextWithLink
              firstText={`${translate('repayment_screen_spei_footer_text1')} `}
              fontSize={12}
              innerText={translate('repayment_screen_spei_footer_text2').trim()}
              lastText={` ${translate('repayment_screen_spei_footer_text3')}`}
              linkUrl={settings.paymentHelpAddress}
            />
          )}
        </View>
      </ExpandingSection>
    </ScreenWithFooter>
  );
}

/** Lets the user pay their debt by transfer or by card. */
export function MakePaymentScreenSingleOption() {
  return (
    <PaymentHeaderLoader>
      {paymentHeader => <MakePayment paymentHeader={paymentHeader} />}
    </PaymentHeaderLoader>
  );
}

const styles = StyleSheet.create({
  section: {gap: spacing.spacingOneAndHalfx},
  // Cancels the link's padding, so that its text is aligned with the cards.
  link: {alignSelf: 'flex-start', marginLeft: -spacing.spacing2x},
});
