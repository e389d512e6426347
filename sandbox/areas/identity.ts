import {randomUUID} from 'node:crypto';
import type {
  OnfidoApplicant,
  SocureKey,
  UserVerificationStatus,
} from '../../src/api/types/identityVerification';
import {identityCheckOf, startIdentityCheck} from '../account/identityCheck';
import {fillPage} from '../fillPage';
import {get, post} from '../operation';

export const operations = [
  post('onfido/create-applicant', (): OnfidoApplicant => ({sdk_token: randomUUID()})),
  post('onfido/create-check', ({user}) => startIdentityCheck(user)),
  get('socure/sdk-key', (): SocureKey => ({sdkKey: randomUUID()})),
  post('socure/start-verification/:documentUuid', ({user}) => startIdentityCheck(user)),
  post('profile/identity-verification/status', ({user}): UserVerificationStatus => {
    const {isRunning, result} = identityCheckOf(user);
    return {verificationStatus: isRunning ? null : result};
  }),

  /** A page that replaces the external services for photos of identity documents and faces. */
  get(
    'identity-capture/:token',
    ({translate}) => fillPage('identity/capturePage.html', translate, {documentUuid: randomUUID()}),
    'NONE',
  ),
];

export const english = {
  'Verifica tu identidad': 'Verify your identity',
  'Necesitamos tu INE y un video de tu cara para que sigas usando tu crédito.':
    'To keep using your credit, show us your INE and a video of your face.',
  Verificar: 'Verify',
  'No pudimos verificar tu identidad': "We couldn't verify your identity",
  'Tu INE no se leía bien. Inténtalo de nuevo con buena luz.':
    'Your INE was hard to read. Try again with good light.',
  Reintentar: 'Try again',
  'Verificación de prueba': 'Test verification',
  'Esta página hace las veces del servicio que toma la foto y el video. No usa tu cámara.':
    "This page stands in for the service that takes the picture and the video. It doesn't use your camera.",
  'Tomar la foto de tu INE': 'Take the picture of your INE',
  'Grabar el video de tu cara': 'Record the video of your face',
  'Simular una falla': 'Simulate a failure',
};
