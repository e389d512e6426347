import type {BootstrapPayload} from '#/api/types/bootstrap';
import {translate} from '#/localisation/i18n';

/** The notice that home shows after an identity verification, while the back end checks it. */
export const FROZEN_APPLICATION_STATE: NonNullable<BootstrapPayload['applicationState']> = {
  title: translate('freeze_id_verification_title'),
  description: translate('freeze_id_verification_description'),
  isRejected: false,
  isWaitlisted: false,
};
