import type {Dispatch} from '@reduxjs/toolkit';
import {afterPaint} from '#/platform/afterPaint';
import {fraudSignals} from '#/platform/fraudSignals';
import {plainStorage} from '#/platform/plainStorage';
import {randomUuid} from '#/platform/randomUuid';
import {setFirebaseProperties, setTemporaryUuid} from '#/session/auth/actions';
import {INSTALLATION_ID_KEY} from '#/session/auth/storageKeys';
import {getFlowType} from './actions';

/**
 * Gives this installation a permanent id. The back end and analytics use it to identify the user
 * until they sign in.
 */
export async function identifyInstallation(dispatch: Dispatch) {
  await afterPaint();
  const storedId = await plainStorage.getItem(INSTALLATION_ID_KEY);
  const id = storedId ?? randomUuid();
  dispatch(setTemporaryUuid(id));
  fraudSignals.setUserId(id);
  if (!storedId) {
    await plainStorage.setItem(INSTALLATION_ID_KEY, id);
  }
  dispatch(getFlowType());
  dispatch(setFirebaseProperties());
}
