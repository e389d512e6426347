import {useDispatch, useSelector} from 'react-redux';
import {disabledColors} from '#/components/buttons/FlatButton';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {showToast} from '#/core/toasts';
import {useIsPayNow} from '#/features/onboarding/entry/useIsPayNow';
import {getApplicationStatus} from '#/features/onboarding/selectors';
import {customColors} from '#/theme/theme';
import {useDisplayBalance} from '../../hooks';
import {getIsIntervened} from '../../selectors';
import {CashWithdrawal} from './CashWithdrawal';

/** A card that shows how much cash the user can borrow, with a button to borrow it. */
export function WithdrawalCard({isPreApproved}: {isPreApproved: boolean}) {
  const creditBalance = useSelector(({bootstrap}: RootState) => bootstrap.payload?.creditBalance);
  const isPayNow = useIsPayNow(useSelector(getApplicationStatus));
  const isIntervened = useSelector(getIsIntervened);
  const isVerificationLocked =
    useSelector(({kyc}: RootState) => kyc.freezeVerification) && isIntervened;
  const displayCredit = useDisplayBalance(isPreApproved, creditBalance?.directLoan?.available);
  const dispatch = useDispatch();

  function withdraw() {
    const reason = creditBalance?.directLoanDisabledReason;
    if (!creditBalance?.isDirectLoanDisabled) {
      dispatch(emitAnalyticEventAction({name: 'HOME_SCREEN_SPEI_LOAN_TAP'}));
      navigate({routeName: 'StartDirectLoan'});
    } else if (reason) {
      showToast({type: 'info', title: reason});
    }
  }

  const canWithdraw =
    creditBalance &&
    !creditBalance.isDirectLoanDisabled &&
    !isPreApproved &&
    !isPayNow &&
    !isVerificationLocked;
  return (
    <CashWithdrawal
      cta={withdraw}
      ctaBackgroundColor={canWithdraw ? customColors.tavuBlue : disabledColors.fill}
      disabled={!creditBalance || isPayNow}
      displayCredit={displayCredit}
      hasCreditBalance={Boolean(creditBalance)}
      isIntervened={isIntervened}
      showLock={isVerificationLocked && !isPreApproved}
    />
  );
}
