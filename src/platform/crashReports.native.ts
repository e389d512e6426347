import {getCrashlytics, recordError, setUserId} from '@react-native-firebase/crashlytics';
import {hasFirebase} from '#/platform/hasFirebase';

/** Never throws, because all errors are reported here. */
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
