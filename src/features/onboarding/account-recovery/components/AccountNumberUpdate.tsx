import {useDispatch, useSelector} from 'react-redux';
import {TextButton} from '#/components/buttons/TextButton';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {TermsLine} from '../../components/TermsLine';
import {getSigningIn} from '../../selectors';
import {updateRecoveryFlowAction} from '../actions';

/** Shown below phone fields: a button for users who have lost their phone, and the terms of use. */
export function AccountNumberUpdate() {
  const signingIn = useSelector(getSigningIn);
  const dispatch = useDispatch();

  const recoverAccount = () => {
    dispatch(updateRecoveryFlowAction(true));
    navigate({routeName: 'PhoneRecoveryCurpEntry'});
  };

  return (
    <>
      <TextButton
        onPress={recoverAccount}
        text={translate(signingIn ? 'onboarding_phone_update' : 'onboarding_recover_account')}
      />
      <TermsLine />
    </>
  );
}
