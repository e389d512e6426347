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
import {onReturn} from '#/platform/onReturn';
import {requestCamera} from '#/platform/requestCamera';
import {settings} from '#/platform/settings';
import {showAlert} from '#/platform/showAlert';

/** Android's codes begin with "USER_"; the others are those of iOS. */
const IS_CANCELLED = /^(USER_\w+|userExit|deniedConsent)$/;

const isCameraAllowed = async () => (await Camera.getCameraPermissionsAsync()).granted;

const TEXTS = {
  es: {
    title: 'Verificación de prueba',
    message: 'Aquí se abriría el servicio que toma la foto de tu INE y el video de tu cara.',
    cancel: 'Cancelar',
    fail: 'Simular una falla',
    goOn: 'Continuar',
  },
  en: {
    title: 'Test verification',
    message:
      'The service that takes the picture of your INE and the video of your face opens here.',
    cancel: 'Cancel',
    fail: 'Simulate a failure',
    goOn: 'Continue',
  },
};

/** Takes the place of the service, which doesn't know the sandbox's people. */
function askForOutcome(): Promise<boolean> {
  const {title, message, cancel, fail, goOn} = TEXTS[language];
  return new Promise((resolve, reject) =>
    showAlert({
      title,
      message,
      buttons: [
        {text: cancel, style: 'cancel', onPress: () => resolve(false)},
        {text: fail, onPress: () => reject(new Error('The capture failed'))},
        {text: goOn, onPress: () => resolve(true)},
      ],
    }),
  );
}

export const identityCapture = {
  /** Its package for React Native can't be built with the version that the app uses. */
  hasSocure: false,

  watchCameraPermission(tell: (isAllowed: boolean) => void): () => void {
    requestCamera().then(tell);
    return onReturn(async () => tell(await isCameraAllowed()));
  },

  async captureWithOnfido(sdkToken: string): Promise<boolean> {
    if (settings.hasSandbox) {
      return askForOutcome();
    }
    try {
      await Onfido.start({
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
      });
      return true;
    } catch (error) {
      const {code = '', message} = error as OnfidoError;
      console.warn('OnfidoSDK: Error:', code, message);
      if (IS_CANCELLED.test(code)) {
        return false;
      }
      throw error;
    }
  },

  async captureWithSocure(_sdkKey: string): Promise<string | undefined> {
    throw new Error('Socure is not set up');
  },
};
