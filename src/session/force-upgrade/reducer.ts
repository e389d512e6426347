import {createReducer} from '@reduxjs/toolkit';
import {forceUpgrade} from '#/api/gateActions';

interface ForceUpgradeState {
  forceUpgradeRequired: boolean;
  content: {cta: string; message: string; updateUri: string} | null;
}

declare module '#/core/state' {
  interface RootState {
    forceUpgrade: ForceUpgradeState;
  }
}

const initialState: ForceUpgradeState = {forceUpgradeRequired: false, content: null};

export const forceUpgradeReducer = createReducer(initialState, builder => {
  builder.addCase(forceUpgrade, (_state, {payload: {cta, message, updateUri}}) => ({
    forceUpgradeRequired: true,
    content: {cta, message, updateUri},
  }));
});
