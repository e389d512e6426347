import {useIsFocused} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {showErrorToast, showSuccessToast} from '#/core/toasts';
import {useEffectWhen} from '#/core/useEffectWhen';
import {translate} from '#/localisation/i18n';
import {formatPhoneNumber} from '#/localisation/phoneNumber';
import {clearErrorMessage, remindedReferralNameAction} from './actions';

/** Shows toasts for sent invitations, reminders and errors. */
export function useReferralMessages() {
  const error = useSelector(({referral}: RootState) => referral.error);
  const referrals = useSelector(({referral}: RootState) => referral.referrals);
  const remindedName = useSelector(({referral}: RootState) => referral.remindedReferralName);
  const isFocused = useIsFocused();
  const reportedCount = useRef(referrals.length);
  const dispatch = useDispatch();

  useEffectWhen(isFocused && error, text => {
    showErrorToast({title: translate('ui_error'), text});
    dispatch(clearErrorMessage());
  });

  useEffect(() => {
    const newest = referrals.at(-1);
    if (newest && referrals.length > reportedCount.current && !newest.skipSms) {
      const referralName = newest.title?.trim() || formatPhoneNumber(newest.phoneNumber);
      showSuccessToast({title: translate('referral_screen_success_notification', {referralName})});
    }
    reportedCount.current = referrals.length;
  }, [referrals]);

  useEffectWhen(isFocused && remindedName, referralName => {
    showSuccessToast({
      title: translate('referral_screen_success_reminder_notification', {referralName}),
    });
    dispatch(remindedReferralNameAction(''));
  });
}
