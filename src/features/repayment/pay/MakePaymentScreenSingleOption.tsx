import {useEffect, useRef, useState} from 'react';
import {type LayoutChangeEvent, type ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {PaymentHeader, PaymentNotice} from '#/api/types/payments';
import {TextButton} from '#/components/buttons/TextButton';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {TextWithLink} from '#/components/text/TextWithLink';
import {textStyles} from '#/components/text/textStyles';
import {useSwappedHeading} from '#/components/text/useHeading';
import type {RootState} from '#/core/state';
import {DebitCardPaymentMethod} from '#/credit/cards/DebitCardPaymentMethod';
import {useCardChoice} from '#/credit/cards/useCardChoice';
import {translate} from '#/localisation/i18n';
import {settings} from '#/platform/settings';
import {spacing} from '#/theme/theme';
import {DebtNotice} from '../components/DebtNotice';
import {LoanNoticeActionBar} from '../components/LoanNoticeActionBar';
import {CardFooter} from './CardFooter';
import {CopyClabeButton} from './CopyClabeButton';
import {PaymentHeaderLoader} from './PaymentHeaderLoader';
import {RepaymentAmountSingleOption} from './RepaymentAmountSingleOption';
import {SpeiPaymentMethodContainer} from './SpeiPaymentMethodContainer';
import {useCopiedDetail} from './useCopiedDetail';
import {useRepaymentAmount} from './useRepaymentAmount';

/** On other screens, its button may lead to this one. */
const withoutWayHere = (notice: PaymentNotice): PaymentNotice =>
  notice.action.type === 'REPAY_LOAN'
    ? {...notice, action: {...notice.action, label: undefined}}
    : notice;

/** By then nobody taps a second time, and hits what has moved under their finger. */
const SECOND_TAP_MS = 700;

/**
 * Scrolls to the cards once they are asked for: on a small phone they lie below what is visible. Who
 * presses one before that has found them, and nothing moves under their finger.
 */
function useScrollToCards(areShown: boolean) {
  const page = useRef<ScrollView>(null);
  const top = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (areShown) {
      const scroll = () => page.current?.scrollTo({y: top.current, animated: true});
      timer.current = setTimeout(scroll, SECOND_TAP_MS);
      return () => clearTimeout(timer.current);
    }
  }, [areShown]);
  const cards = {
    onLayout({nativeEvent}: LayoutChangeEvent) {
      top.current = nativeEvent.layout.y;
    },
    onStartShouldSetResponderCapture() {
      clearTimeout(timer.current);
      return false;
    },
  };
  return {page, cards};
}

function MakePayment({paymentHeader}: {paymentHeader: PaymentHeader}) {
  const {isAwaitingNetworkRequest, validPaymentMethods} = useSelector(
    ({repayment}: RootState) => repayment,
  );
  const amount = useRepaymentAmount(paymentHeader);
  const choice = useCardChoice();
  const clipboard = useCopiedDetail();
  const [paysByCard, setPaysByCard] = useState(false);
  const method = translate(
    paysByCard ? 'make_payment_payment_method_debit_card' : 'make_payment_payment_method_spei',
  );
  const heading = useSwappedHeading(method);
  const {page, cards} = useScrollToCards(paysByCard);

  const {notice, speiRepaymentDetails: speiDetails} = paymentHeader;
  return (
    <ScreenWithFooter
      footer={
        paysByCard ? (
          <CardFooter
            amount={amount}
            card={choice.chosenCard}
            onSpeiPress={() => setPaysByCard(false)}
          />
        ) : (
          <>
            <CopyClabeButton clabe={speiDetails.clabe} clipboard={clipboard} />
            {validPaymentMethods.includes('card') && (
              <TextButton
                onPress={() => setPaysByCard(true)}
                text={translate('repayment_pay_with_debit_card')}
              />
            )}
          </>
        )
      }
      ref={page}
    >
      <DebtNotice />
      {notice && <LoanNoticeActionBar notice={withoutWayHere(notice)} />}
      <RepaymentAmountSingleOption amount={amount} />
      <View {...cards} style={styles.section}>
        <Text {...heading} style={textStyles.title}>
          {method}
        </Text>
        {paysByCard ? (
          <DebitCardPaymentMethod choice={choice} disabled={isAwaitingNetworkRequest} />
        ) : (
          <>
            <SpeiPaymentMethodContainer
              amountE5={amount.amountE5}
              clipboard={clipboard}
              speiDetails={speiDetails}
            />
            <TextWithLink
              firstText={`${translate('repayment_screen_spei_footer_text1')} `}
              fontSize={12}
              innerText={translate('repayment_screen_spei_footer_text2').trim()}
              lastText={` ${translate('repayment_screen_spei_footer_text3')}`}
              linkUrl={settings.paymentHelpAddress}
            />
          </>
        )}
      </View>
    </ScreenWithFooter>
  );
}

/** Pays what is owed, by transfer or by card. */
export function MakePaymentScreenSingleOption() {
  return (
    <PaymentHeaderLoader>
      {paymentHeader => <MakePayment paymentHeader={paymentHeader} />}
    </PaymentHeaderLoader>
  );
}

const styles = StyleSheet.create({section: {gap: spacing.spacingOneAndHalfx}});
