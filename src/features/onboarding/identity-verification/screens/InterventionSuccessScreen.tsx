import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {ConfirmationIllustration} from '#/svg/illustrations/ConfirmationIllustration';
import {StepMessage} from '../components/StepMessage';
import {VerificationStepsBaseStructure} from '../components/VerificationStepsBaseStructure';

/** Confirms that all steps of the verification are complete. */
export function InterventionSuccessScreen() {
  return (
    <VerificationStepsBaseStructure
      buttonText={translate('ui_done')}
      onNext={() => navigate({routeName: 'Home'})}
      progress={1}
      title={translate('unlock_credit_success')}
    >
      <StepMessage
        drawing={<ConfirmationIllustration />}
        text={translate('unlock_credit_success_description')}
      />
    </VerificationStepsBaseStructure>
  );
}
