import {createAction} from '@reduxjs/toolkit';
import type {ProfileInfo} from '#/api/types/profile';

/** Fetches the profile, without opening its screen. */
export const getPersonalInfo = createAction('personalInfo/GET');
/** Stores the profile after it was fetched, or after a change of the e-mail address. */
export const gotPersonalInfoAction = createAction<ProfileInfo | undefined>(
  'personalInfo/GOT_PERSONAL_INFO',
);
/** Stores the profile after a change of the phone number. */
export const updatePersonalInfoPhoneNumber = createAction<ProfileInfo | undefined>(
  'personalInfo/UPDATE_PHONE_NUMBER',
);
