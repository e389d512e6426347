import {getCrashlytics, recordError, setUserId} from '@react-native-firebase/crashlytics';
import {hasFirebase} from '#/platform/hasFirebase';

/** Failures end up here, so this must not bring new ones. */
function call(work: () => unknown) {
  try {
    work();
  } catch (error) {
    console.warn('Crash reporting failed', error);
  }
}

export const crashReports = {
  recordError(error: Error) {
    if (hasFirebase) {
      call(() => recordError(getCrashlytics(), error));
    } else {
      console.error(error);
    }
  },
  setUserId(userId: string) {
    if (hasFirebase) {
      call(() => setUserId(getCrashlytics(), userId)?.catch(console.warn));
    }
  },
};
