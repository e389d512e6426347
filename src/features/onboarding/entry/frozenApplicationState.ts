import type {BootstrapPayload} from '#/api/types/bootstrap';
import {translate} from '#/localisation/i18n';

/**
 * The notice on the home screen while the back end checks a verification that the user has just
 * finished.
 */
export const FROZEN_APPLICATION_STATE: NonNullable<BootstrapPayload['applicationState']> = {
  title: translate('freeze_id_verification_title'),
  description: translate('freeze_id_verification_description'),
  isRejected: false,
  isWaitlisted: false,
};
