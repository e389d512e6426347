import {getCrashlytics, recordError, setUserId} from '@react-native-firebase/crashlytics';
import {hasFirebase} from '#/platform/hasFirebase';

/** The part of Hermes, the phones' JavaScript engine, that detects rejected promises. */
interface Hermes {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled: (id: number, reason: unknown) => void;
  }): void;
}

/** Runs `work`. Only logs its errors, because they can't be reported if the reporting itself fails. */
function callSafely(work: () => unknown) {
  try {
    work();
  } catch (error) {
    console.warn('Crash reporting failed', error);
  }
}

/**
 * Reports rejected promises that nothing catches. Firebase doesn't detect those of the phones' JavaScript
 * engine.
 */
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
      callSafely(getCrashlytics);
      // In development, React Native shows rejected promises on the screen instead.
      if (!__DEV__) {
        reportUnhandledRejections();
      }
    }
  },
  recordError(error: Error) {
    if (hasFirebase) {
      callSafely(() => recordError(getCrashlytics(), error));
    } else {
      console.error(error);
    }
  },
  setUserId(userId: string) {
    if (hasFirebase) {
      callSafely(() => setUserId(getCrashlytics(), userId)?.catch(console.warn));
    }
  },
};
