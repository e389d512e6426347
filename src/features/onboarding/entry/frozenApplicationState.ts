import type {BootstrapPayload} from '#/api/types/bootstrap';
import {translate} from '#/localisation/i18n';

/** What the home screen says while a verification that was just finished is being looked at. */
export const FROZEN_APPLICATION_STATE: NonNullable<BootstrapPayload['applicationState']> = {
  title: translate('freeze_id_verification_title'),
  description: translate('freeze_id_verification_description'),
  isRejected: false,
  isWaitlisted: false,
};
