import {createAction} from '@reduxjs/toolkit';

/** Sends a code to the new phone number. */
export const createCodeForUpdatedPhone = createAction(
  'phoneNumberUpdate/CREATE_CODE_FOR_UPDATED_PHONE',
);
/** Changes the account's phone number, if the code is right. */
export const confirmCodeForUpdatedPhone = createAction(
  'phoneNumberUpdate/CONFIRM_CODE_FOR_UPDATED_PHONE',
);
