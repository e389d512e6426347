import {useRoute} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {useSelector} from 'react-redux';
import {useEffectWhen} from '#/core/useEffectWhen';
import {translate} from '#/localisation/i18n';
import {identityCapture} from '#/platform/identityCapture';
import {openAppSettings} from '#/platform/openAppSettings';
import {showAlert} from '#/platform/showAlert';
import {CameraIllustration} from '#/svg/illustrations/CameraIllustration';
import {IdentityIllustration} from '#/svg/illustrations/IdentityIllustration';
import {SelfieIllustration} from '#/svg/illustrations/SelfieIllustration';
import {CaptureCard} from '../components/CaptureCard';
import {StepMessage} from '../components/StepMessage';
import {VerificationStepsBaseStructure} from '../components/VerificationStepsBaseStructure';
import {isLastAttempt} from '../failedAttempts';
import {useIdentityCapture} from '../useIdentityCapture';

const DRAWING = {height: 64, width: 80};

function useLastAttemptWarning() {
  useEffectWhen(useSelector(isLastAttempt), () =>
    showAlert({
      title: translate('max_verification_attempts_title'),
      message: translate('max_verification_attempts_description'),
    }),
  );
}

const openSettings = () =>
  openAppSettings().catch(() => showAlert({title: translate('identity_verification_request')}));

/** Explains how users verify their identity with an identity card and a video, and starts the capture. */
export function VerifyIDInterventionScreen() {
  const isRecovery = useRoute().name === 'AccountRecoveryINEVerification';
  const continueVerification = useIdentityCapture(isRecovery);
  const [isCameraRefused, setIsCameraRefused] = useState(false);
  useEffect(
    () => identityCapture.watchCameraPermission(isAllowed => setIsCameraRefused(!isAllowed)),
    [],
  );
  useLastAttemptWarning();

  const frame = {
    progress: 0,
    title: translate(
      isRecovery ? 'identity_verification_account_recovery' : 'identity_verification',
    ),
  };

  if (isCameraRefused) {
    return (
      <VerificationStepsBaseStructure
        {...frame}
        buttonText={translate('identity_verification_settings_cta')}
        onNext={openSettings}
      >
        <StepMessage
          drawing={<CameraIllustration />}
          text={translate('identity_verification_request')}
        />
      </VerificationStepsBaseStructure>
    );
  }
  return (
    <VerificationStepsBaseStructure {...frame} onNext={continueVerification}>
      <CaptureCard
        advice={translate('identity_verification_ine_container_text')}
        drawing={<IdentityIllustration {...DRAWING} />}
        title={translate('identity_verification_ine_container_title')}
      />
      <CaptureCard
        advice={translate('identity_verification_selfie_container_text')}
        drawing={<SelfieIllustration {...DRAWING} />}
        title={translate('identity_verification_selfie_container_title')}
      />
    </VerificationStepsBaseStructure>
  );
}
