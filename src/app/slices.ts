import type {Reducer} from '@reduxjs/toolkit';
import type {RootState} from '#/core/state';
import {updatePinReducer} from '#/features/profile/update-pin/reducer';
import {accountLimitReducer} from '#/session/account-limit/reducer';
import {authReducer} from '#/session/auth/reducer';
import {bootstrapReducer} from '#/session/bootstrap/reducer';
import {forceUpgradeReducer} from '#/session/force-upgrade/reducer';
import {fraudReducer} from '#/session/fraud/reducer';
import {lockScreenReducer} from '#/session/pin-lock/reducer';
import {pinLoginReducer} from '#/session/pin-login/reducer';

/** The slices of the state tree, in their order. */
export const slices: {[Name in keyof RootState]: Reducer<RootState[Name]>} = {
  accountLimit: accountLimitReducer,
  auth: authReducer,
  bootstrap: bootstrapReducer,
  forceUpgrade: forceUpgradeReducer,
  fraud: fraudReducer,
  lockScreen: lockScreenReducer,
  pinLogin: pinLoginReducer,
  updatePin: updatePinReducer,
};
