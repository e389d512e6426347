import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BillBreakdownV2} from '#/components/checkout/BillBreakdownV2';
import {ModalScrollView} from '#/components/checkout/ModalScrollView';
import {StepButtons} from '#/components/checkout/StepButtons';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import type {RouteParams} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {attribution} from '#/platform/attribution';
import {spacing} from '#/theme/theme';
import {confirmLoan, getMissingCard} from '../ott/actions';
import {getIsLoanSigned, getOtt} from '../ott/selectors';
import {useFlowError} from './useFlowError';

type SetOTTLoanCardScreenProps = {route: {params?: RouteParams['OTTLoanConfirmation']}};

/**
 * Lets the user sign the loan for a purchase. If the loan is signed but the one-time card is missing, offers
 * to get the card.
 */
export function SetOTTLoanCardScreen({route}: SetOTTLoanCardScreenProps) {
  const {loanInfo, loanPlan, loanAmount, isAwaitingNetworkRequest} = useSelector(getOtt);
  const isLoanSigned = useSelector(getIsLoanSigned);
  const inStore = route.params?.inStore ?? false;
  const errorMessage = useFlowError();
  const dispatch = useDispatch();

  function confirm() {
    attribution.logEvent('fb_mobile_add_to_cart', {
      value: Math.trunc(Number(loanAmount) / 100) || 0,
      data: {
        fb_content_type: 'product',
        fb_content_id: loanPlan?.uuid ?? '',
        fb_currency: 'MXN',
      },
    });
    dispatch(confirmLoan({inStore}));
  }

  const getCard = () => dispatch(getMissingCard(loanInfo?.loanUuid ?? ''));

  return (
    <ModalScrollView
      containerStyle={styles.content}
      footer={
        <StepButtons
          buttonText={isLoanSigned ? translate('missing_card_get') : undefined}
          disableCTA={!loanInfo}
          errorMessage={errorMessage}
          isAwaitingNetworkRequest={isAwaitingNetworkRequest}
          isGuarded
          onNext={isLoanSigned ? getCard : confirm}
        />
      }
      isLocked={isAwaitingNetworkRequest}
      stepNumber={5}
    >
      <ScreenTitle>
        {translate(isLoanSigned ? 'missing_card_title' : 'ott_payment_confirmation_title')}
      </ScreenTitle>
      {loanInfo && (
        <BillBreakdownV2
          isSigned={isLoanSigned}
          lineItems={loanInfo.breakdown}
          loanInfo={loanInfo}
          selectedPaymentOption={loanPlan}
        />
      )}
    </ModalScrollView>
  );
}

const styles = StyleSheet.create({
  content: {justifyContent: 'flex-start', gap: spacing.spacing2x, paddingTop: spacing.spacing2x},
});
