import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {useScreenRequest} from '#/session/signed-out/useScreenRequest';
import {SimpleOnboardingScreen} from '../components/SimpleOnboardingScreen';
import {updateCurp as updateMobileVerificationCurp} from '../phone-verification/actions';
import {submitSignupStep, updateCurp} from '../sign-up/actions';

/** Shows the CURP that was generated from the user's details, or asks for it. */
export function DocumentEntryScreen() {
  const {curp, isValidCurp, generatedCurpResponse} = useSelector(({signup}: RootState) => signup);
  const {errorMessage, isLoading} = useScreenRequest('DocumentEntry');
  const dispatch = useDispatch();

  const changeCurp = (text: string) => {
    dispatch(updateCurp(text));
    dispatch(updateMobileVerificationCurp(text));
  };

  return (
    <SimpleOnboardingScreen
      autocapitalize="characters"
      cta={translate('ui_confirm_upper')}
      error={isValidCurp ? null : translate('curp_incomplete')}
      errorMessage={errorMessage}
      isLoading={isLoading}
      isValid={isValidCurp}
      label={
        generatedCurpResponse?.confirmCurpDescription ||
        translate('onboarding_document_description_curp')
      }
      onMount={() => dispatch(emitAnalyticEventAction({name: 'DOCUMENT_ENTRY'}))}
      onSubmit={() => dispatch(submitSignupStep())}
      onSubmitAnalyticEventName="APP_SIGNUP_SUBMIT_CURP"
      placeholder={translate('onboarding_document_hint_curp')}
      screenName="DocumentEntry"
      updateValue={changeCurp}
      value={curp}
    />
  );
}
