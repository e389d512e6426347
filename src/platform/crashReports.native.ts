import {getCrashlytics, recordError, setUserId} from '@react-native-firebase/crashlytics';
import {hasFirebase} from '#/platform/hasFirebase';

/** The part of the JavaScript engine's own interface that is used here. */
interface Hermes {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled: (id: number, reason: unknown) => void;
  }): void;
}

/** Never throws, because all errors are reported here. */
function call(work: () => unknown) {
  try {
    work();
  } catch (error) {
    console.warn('Crash reporting failed', error);
  }
}

/** Firebase only watches the promises of a package, but phones use those of their JavaScript engine. */
function reportUnhandledRejections() {
  const {HermesInternal} = globalThis as {HermesInternal?: Hermes};
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) =>
      crashReports.recordError(reason instanceof Error ? reason : new Error(String(reason))),
  });
}

export const crashReports = {
  start() {
    if (hasFirebase) {
      // Firebase reports uncaught errors from its first use on.
      call(getCrashlytics);
      // In development, React Native shows these errors on the screen.
      if (!__DEV__) {
        reportUnhandledRejections();
      }
    }
  },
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
