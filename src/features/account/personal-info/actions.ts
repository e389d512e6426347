import {createAction} from '@reduxjs/toolkit';
import type {ProfileInfo} from '#/api/types/profile';

/** Reads the profile, for a screen that is open already. */
export const getPersonalInfo = createAction('personalInfo/GET');
/** Brings the profile as the back end has it, also after a change of the e-mail address. */
export const gotPersonalInfoAction = createAction<ProfileInfo | undefined>(
  'personalInfo/GOT_PERSONAL_INFO',
);
/** Brings the profile after a change of the phone number. */
export const updatePersonalInfoPhoneNumber = createAction<ProfileInfo | undefined>(
  'personalInfo/UPDATE_PHONE_NUMBER',
);
/** Takes the message that says why the profile could not be read. */
export const personalInfoError = createAction<string>('personalInfo/REQUEST_ERROR');
