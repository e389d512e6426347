import type {Dispatch} from 'redux';
import {afterPaint} from '#/platform/afterPaint';
import {fraudSignals} from '#/platform/fraudSignals';
import {plainStorage} from '#/platform/plainStorage';
import {randomUuid} from '#/platform/randomUuid';
import {setFirebaseProperties, setTemporaryUuid} from '#/session/auth/actions';
import {getFlowType} from './actions';

const TEMP_UUID_KEY = 'temporary_user_uuid';

/**
 * Gives this installation an id, by which the back end and the analytics know the person until
 * they have signed in. It is made once and stays.
 */
export async function identifyInstallation(dispatch: Dispatch) {
  await afterPaint();
  const storedId = await plainStorage.getItem(TEMP_UUID_KEY);
  const id = storedId ?? randomUuid();
  dispatch(setTemporaryUuid(id));
  fraudSignals.setUserId(id);
  if (!storedId) {
    await plainStorage.setItem(TEMP_UUID_KEY, id);
  }
  dispatch(getFlowType());
  dispatch(setFirebaseProperties());
}
