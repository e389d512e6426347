import {createAction} from '@reduxjs/toolkit';

export const setFreezeVerification = createAction<boolean>('kyc/SET_FREEZE_VERIFICATION');
