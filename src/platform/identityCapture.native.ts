import Onfido, {
  OnfidoCaptureType,
  OnfidoCountryCode,
  OnfidoDocumentType,
  type OnfidoError,
  OnfidoNFCOptions,
  OnfidoTheme,
} from '@onfido/react-native-sdk';
import {Camera} from 'expo-camera';
import {language} from '#/platform/language';
import {showNativeSheet} from '#/platform/nativeSheet';
import {onReturn} from '#/platform/onReturn';
import {requestCamera} from '#/platform/requestCamera';
import {settings} from '#/platform/settings';
import {showAlert} from '#/platform/showAlert';

/** Matches the error codes that mean that the user has cancelled. On Android, they begin with "USER_". */
const CANCELLATION_CODES = /^(USER_\w+|userExit|deniedConsent)$/;

const isCameraAllowed = async () => (await Camera.getCameraPermissionsAsync()).granted;

const TEXTS = {
  es: {
    title: 'Verificación de prueba',
    message: 'Aquí se abriría el servicio que toma la foto de tu INE y el video de tu cara.',
    cancel: 'Cancelar',
    fail: 'Simular una falla',
    proceed: 'Continuar',
  },
  en: {
    title: 'Test verification',
    message:
      'The service that takes the picture of your INE and the video of your face opens here.',
    cancel: 'Cancel',
    fail: 'Simulate a failure',
    proceed: 'Continue',
  },
};

/**
 * Shows an alert in which the developer chooses the outcome. While the app uses the sandbox, this replaces
 * the capture service.
 */
function chooseOutcome(): Promise<boolean> {
  const {title, message, cancel, fail, proceed} = TEXTS[language];
  return new Promise((resolve, reject) =>
    showAlert({
      title,
      message,
      buttons: [
        {text: cancel, style: 'cancel', onPress: () => resolve(false)},
        {text: fail, onPress: () => reject(new Error('The capture failed'))},
        {text: proceed, onPress: () => resolve(true)},
      ],
    }),
  );
}

export const identityCapture = {
  /** Socure's package doesn't support the app's version of React Native. */
  hasSocure: false,

  watchCameraPermission(onChange: (isAllowed: boolean) => void): () => void {
    requestCamera().then(onChange);
    return onReturn(async () => onChange(await isCameraAllowed()));
  },

  async captureWithOnfido(sdkToken: string): Promise<boolean> {
    if (settings.hasSandbox) {
      return chooseOutcome();
    }
    try {
      await showNativeSheet(() =>
        Onfido.start({
          sdkToken,
          nfcOption: OnfidoNFCOptions.DISABLED,
          theme: OnfidoTheme.AUTOMATIC,
          flowSteps: {
            welcome: true,
            captureFace: {type: OnfidoCaptureType.MOTION},
            captureDocument: {
              docType: OnfidoDocumentType.NATIONAL_IDENTITY_CARD,
              countryCode: OnfidoCountryCode.MEX,
            },
          },
        }),
      );
      return true;
    } catch (error) {
      const {code = '', message} = error as OnfidoError;
      console.warn('OnfidoSDK: Error:', code, message);
      if (CANCELLATION_CODES.test(code)) {
        return false;
      }
      throw error;
    }
  },

  async captureWithSocure(_sdkKey: string): Promise<string | undefined> {
    throw new Error('Socure is not set up');
  },
};
