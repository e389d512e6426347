import {useIsFocused} from '@react-navigation/native';
import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {showErrorToast, showSuccessToast} from '#/core/toasts';
import {useEffectWhen} from '#/core/useEffectWhen';
import {translate} from '#/localisation/i18n';
import {clearErrorMessage, remindedReferralNameAction} from './actions';

/** Shows toasts for reminders and errors. */
export function useReferralMessages() {
  const error = useSelector(({referral}: RootState) => referral.error);
  const remindedName = useSelector(({referral}: RootState) => referral.remindedReferralName);
  const isFocused = useIsFocused();
  const dispatch = useDispatch();

  useEffectWhen(isFocused && error, title => {
    showErrorToast({title});
    dispatch(clearErrorMessage());
  });

  useEffectWhen(isFocused && remindedName, referralName => {
    showSuccessToast({
      title: translate('referral_screen_success_reminder_notification', {referralName}),
    });
    dispatch(remindedReferralNameAction(''));
  });
}
