import type {Dispatch, SetStateAction} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {disabledColors} from '#/components/buttons/FlatButton';
import type {ScreenToast} from '#/components/messages/toastMessage';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {useIsPayNow} from '#/features/onboarding/entry/useIsPayNow';
import {getApplicationStatus} from '#/features/onboarding/selectors';
import {customColors} from '#/theme/theme';
import {useDisplayBalance} from '../../hooks';
import {getIsIntervened} from '../../selectors';
import {CashWithdrawal} from './CashWithdrawal';

type WithdrawalCardProps = {
  isPreApproved: boolean;
  setToast: Dispatch<SetStateAction<ScreenToast | null>>;
};

/** How much cash the user can borrow, with a button to do so. */
export function WithdrawalCard({isPreApproved, setToast}: WithdrawalCardProps) {
  const creditBalance = useSelector(({bootstrap}: RootState) => bootstrap.payload?.creditBalance);
  const isPayNow = useIsPayNow(useSelector(getApplicationStatus));
  const isIntervened = useSelector(getIsIntervened);
  const isVerificationLocked =
    useSelector(({kyc}: RootState) => kyc.freezeVerification) && isIntervened;
  const displayCredit = useDisplayBalance(isPreApproved, creditBalance?.directLoan?.available);
  const dispatch = useDispatch();

  function withdraw() {
    if (creditBalance?.isDirectLoanDisabled) {
      const message = creditBalance.directLoanDisabledReason ?? '';
      setToast(toast => ({
        type: 'info',
        toastMessage: {message, count: (toast?.toastMessage.count ?? 0) + 1},
      }));
    } else {
      dispatch(emitAnalyticEventAction({name: 'HOME_SCREEN_SPEI_LOAN_TAP'}));
      navigate({routeName: 'StartDirectLoan'});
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
