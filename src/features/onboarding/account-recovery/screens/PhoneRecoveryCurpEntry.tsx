import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {SimpleOnboardingScreen} from '../../components/SimpleOnboardingScreen';
import {updateCurp} from '../../phone-verification/actions';
import {getCurpARWithIDV} from '../../pin-login/actions';
import {updateSupportReasonAction} from '../actions';
import {IneModalView} from '../components/IneModalView';
import {supportType} from '../supportType';

/** Asks users who have lost their phone for the CURP of the account. */
export function PhoneRecoveryCurpEntry() {
  const {curp, isCurpValid} = useSelector(({mobileVerification}: RootState) => mobileVerification);
  const request = useScreenRequest('PhoneRecoveryCurpEntry');
  const dispatch = useDispatch();

  const submit = () => {
    dispatch(updateSupportReasonAction(supportType.NO_PHONE_PIN));
    dispatch(getCurpARWithIDV());
  };

  return (
    <SimpleOnboardingScreen
      {...request}
      autocapitalize="characters"
      cta={translate('ui_continue')}
      error={isCurpValid ? null : translate('curp_incomplete')}
      isValid={isCurpValid}
      label={translate('account_recovery_curp_entry')}
      onSubmit={submit}
      onSubmitAnalyticEventName="PHONE_RECOVERY_CURP_SUBMITTED"
      placeholder={translate('onboarding_document_hint_curp')}
      updateValue={text => dispatch(updateCurp(text))}
      value={curp}
    >
      <IneModalView />
    </SimpleOnboardingScreen>
  );
}
