import {createHash, webcrypto} from 'node:crypto';
import {existsSync, readdirSync} from 'node:fs';
import {join} from 'node:path';
import {runInThisContext} from 'node:vm';
import {compareSync} from 'bcryptjs';
import {NativeModules, Platform} from 'react-native';
import {checkPermission, device, leaveApp, requestPermission, showSystemDialog} from './device';
import {readNativeCode} from './nativeCode';
import 'react-native-gesture-handler/jestSetup';

/**
 * Replaces all native modules by fakes. A fake has exactly the properties that the package's native code
 * exports. They return what this file defines, or null.
 */

type ModuleMembers = {constants?: object; [name: string]: unknown};
type Callback = (error: null, result?: unknown) => void;

const {NativeModule, SharedObject} = globalThis.expo;
const platform = Platform.OS as 'android' | 'ios';

/** The stored data, which stays on the phone when the app ends. */
const storage = new Map<string, string>();
const secrets = new Map<string, string>();

async function callCardProcessor(path: string, body?: object) {
  const response = await fetch(`${process.env.EXPO_PUBLIC_SANDBOX_ADDRESS}card-processor/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: {'Content-Type': 'application/json'},
    body: body && JSON.stringify(body),
  });
  return response.json();
}

/**
 * Converts the status of a payment as Stripe's package does, such as "requires_action" to "RequiresAction".
 */
const toStripeStatus = (status: string) =>
  status.replace(/(?:^|_)([a-z])/g, (_, letter: string) => letter.toUpperCase());

async function fetchPaymentIntent(clientSecret: string) {
  const {status, ...payment} = await callCardProcessor(`payment-intents/${clientSecret}`);
  return {paymentIntent: {...payment, status: toStripeStatus(status)}};
}

const windowMetrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 24, right: 0, bottom: 24, left: 0},
};
const firebaseApp = {
  appConfig: {name: '[DEFAULT]'},
  options: {apiKey: 'key', appId: '1:1:android:1', projectId: 'tavu'},
};
const remoteConfiguration = async () => ({result: true, constants: {}});

/**
 * Converts a notification permission to the number that Firebase uses. On Android, a permission that the user
 * hasn't decided on counts as denied.
 */
const toAuthorization = ({status}: {status: string}) =>
  status === 'granted' ? 1 : status === 'undetermined' && platform === 'ios' ? -1 : 0;

const ANDROID_PERMISSIONS = {
  'android.permission.ACCESS_COARSE_LOCATION': 'location',
  'android.permission.CAMERA': 'camera',
  'android.permission.POST_NOTIFICATIONS': 'notices',
} as const;
type AndroidPermission = keyof typeof ANDROID_PERMISSIONS;

/** The native modules of React Native itself. */
const coreModules: Record<string, ModuleMembers> = {
  AppState: {constants: {initialAppState: 'active'}, getCurrentAppState() {}},
  [platform === 'android' ? 'IntentAndroid' : 'LinkingManager']: {
    canOpenURL: async () => true,
    getInitialURL: async () => null,
    openURL: async (address: string) => void device.openedUrls.push(address),
    openSettings: async () => leaveApp(),
  },
  PermissionsAndroid: {
    checkPermission: async (name: AndroidPermission) =>
      checkPermission(ANDROID_PERMISSIONS[name]).granted,
    async requestPermission(name: AndroidPermission) {
      const {granted, canAskAgain} = await requestPermission(ANDROID_PERMISSIONS[name]);
      return granted ? 'granted' : canAskAgain ? 'denied' : 'never_ask_again';
    },
  },
  PlatformConstants: {
    constants: {
      ...NativeModules.PlatformConstants.getConstants(),
      ...(platform === 'android' ? {Version: 35} : {osVersion: '18.5', interfaceIdiom: 'phone'}),
    },
  },
};

/** The native modules of other packages, grouped by package. */
const reactModules: Record<string, Record<string, ModuleMembers>> = {
  '@onfido/react-native-sdk': {OnfidoSdk: {}},
  '@react-native-async-storage/async-storage': {
    RNCAsyncStorage: {
      multiGet(keys: string[], done: Callback) {
        const entries = keys.map(key => [key, storage.get(key) ?? null]);
        done(null, entries);
      },
      multiSet(entries: [string, string][], done: Callback) {
        for (const [key, value] of entries) {
          storage.set(key, value);
        }
        done(null);
      },
      multiRemove(keys: string[], done: Callback) {
        for (const key of keys) {
          storage.delete(key);
        }
        done(null);
      },
    },
  },
  '@react-native-firebase/analytics': {NativeRNFBTurboAnalytics: {}},
  '@react-native-firebase/app': {
    NativeRNFBTurboApp: {
      constants: {
        FIREBASE_RAW_JSON: '{}',
        get NATIVE_FIREBASE_APPS() {
          return process.env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE_IOS ? [firebaseApp] : [];
        },
      },
    },
  },
  '@react-native-firebase/crashlytics': {
    NativeRNFBTurboCrashlytics: {
      constants: {isCrashlyticsCollectionEnabled: true},
      recordErrorPromise: async ({message}: Error) => console.error(message),
    },
  },
  '@react-native-firebase/messaging': {
    NativeRNFBTurboMessaging: {
      constants: {isRegisteredForRemoteNotifications: true},
      hasPermission: async () => toAuthorization(checkPermission('notices')),
      requestPermission: async () => toAuthorization(await requestPermission('notices')),
      async getToken() {
        device.hasPushToken = true;
        return 'push-token';
      },
      async deleteToken() {
        device.hasPushToken = false;
      },
    },
  },
  '@react-native-firebase/remote-config': {
    NativeRNFBTurboConfig: {
      fetchAndActivate: remoteConfiguration,
      setConfigSettings: remoteConfiguration,
      setDefaults: remoteConfiguration,
    },
  },
  '@stripe/stripe-react-native': {
    StripeSdk: {
      constants: {API_VERSIONS: {}},
      createPaymentMethod: async () => {
        const response = await callCardProcessor('payment-methods', {number: device.cardNumber});
        return response.id ? {paymentMethod: response} : {error: response};
      },
      handleNextAction: async (clientSecret: string) => {
        if (device.closesBankPage && platform === 'android') {
          return showSystemDialog(() => new Promise<never>(() => {}));
        }
        if (device.closesBankPage) {
          return {error: {code: 'Canceled', message: 'The payment has been canceled'}};
        }
        await callCardProcessor(`bank/${clientSecret}`, {isApproved: true});
        return fetchPaymentIntent(clientSecret);
      },
      retrievePaymentIntent: fetchPaymentIntent,
    },
    OnrampSdk: {},
  },
  'react-native-blob-util': {
    ReactNativeBlobUtil: {
      actionViewIntent: async (address: string) => void device.openedUrls.push(address),
    },
  },
  'react-native-branch': {
    RNBranch: {
      constants: {
        INIT_SESSION_START: 'RNBranch.initSessionStart',
        INIT_SESSION_SUCCESS: 'RNBranch.initSessionSuccess',
        INIT_SESSION_ERROR: 'RNBranch.initSessionError',
      },
    },
    RNBranchEventEmitter: {},
  },
  'react-native-device-info': {
    RNDeviceInfo: {
      constants: {appVersion: '1.0.0', buildNumber: '1', model: 'Móvil™ 9', systemVersion: '15'},
      getUniqueIdSync: () => 'phone',
      getSystemManufacturerSync: () => 'Teléfonos',
      getInstallReferrerSync: () => 'unknown',
    },
  },
  'react-native-fbsdk-next': {FBAccessToken: {}, FBAppEventsLogger: {}, FBSettings: {}},
  'react-native-notify-kit': {NotifeeApiModule: {constants: {ANDROID_API_LEVEL: 35}}},
  'react-native-safe-area-context': {
    RNCSafeAreaContext: {constants: {initialWindowMetrics: windowMetrics}},
  },
  'react-native-webview': {RNCWebViewModule: {}},
  'sift-react-native': {SiftReactNative: {}},
};

class AddressBook extends SharedObject {
  static getAllDetails = async () => [];
}

class Folder {
  constructor(readonly uri: string) {}
  validatePath() {}
  create() {}
}

/** A stored file. The app only stores documents. */
class Document {
  constructor(readonly uri: string) {}
  validatePath() {}
  get contentUri() {
    return this.uri.replace('file:', 'content:');
  }
  get exists() {
    return device.files.has(this.uri);
  }
  delete() {
    device.files.delete(this.uri);
  }
  write() {
    device.files.add(this.uri);
  }
}

async function turnLocationOn() {
  if (!device.isLocationOn) {
    await showSystemDialog(() => device.shownDialogs.push('turn location on'));
    throw new Error('Location request failed due to unsatisfied device settings');
  }
}

async function readPosition({mayShowUserSettingsDialog = true} = {}) {
  if (!checkPermission('location').granted) {
    throw new Error('Not authorized to use location services');
  }
  if (!device.isLocationOn) {
    if (platform === 'android' && mayShowUserSettingsDialog) {
      await turnLocationOn();
    }
    throw new Error('Location request failed due to unsatisfied device settings');
  }
  return {coords: {latitude: 19.4326, longitude: -99.1332, altitude: 2240, accuracy: 20}};
}

const makeIntegrityError = (name: string) =>
  Object.assign(new Error(name), {code: `ERR_APP_INTEGRITY_${name}`});

/** The results of the functions of the Expo modules, grouped by module. */
const expoModules: Record<string, ModuleMembers> = {
  ExpoAppIntegrity: {
    async prepareIntegrityTokenProviderAsync() {
      if (device.integrityCheck === 'MISSING') {
        throw makeIntegrityError('PLAY_STORE_NOT_FOUND');
      }
      device.integrityCheck = 'READY';
    },
    async requestIntegrityCheckAsync(requestHash: string) {
      if (device.integrityCheck === 'EXPIRED') {
        throw makeIntegrityError('PROVIDER_INVALID');
      }
      if (device.integrityCheck === 'BUSY') {
        device.integrityCheck = 'READY';
        throw makeIntegrityError('TOO_MANY_REQUESTS');
      }
      return `token for ${requestHash}`;
    },
  },
  ExpoCamera: {
    getCameraPermissionsAsync: async () => checkPermission('camera'),
    requestCameraPermissionsAsync: () => requestPermission('camera'),
  },
  ExpoClipboard: {
    async setStringAsync(text: string) {
      device.clipboard = text;
      return true;
    },
  },
  ExpoContactsNext: {
    Contact: AddressBook,
    ContactNext: AddressBook,
    getPermissionsAsync: async () => checkPermission('contacts'),
    requestPermissionsAsync: () => requestPermission('contacts'),
  },
  ExpoCrypto: {
    randomUUID: () => webcrypto.randomUUID(),
    digestStringAsync: async (_algorithm: 'SHA-256', text: string) =>
      createHash('sha256').update(text).digest('hex'),
  },
  ExpoLocalization: {
    getLocales: () => [{languageTag: 'es-MX', languageCode: 'es', regionCode: 'MX'}],
    getCalendars: () => [{timeZone: 'America/Mexico_City'}],
  },
  ExpoLocation: {
    getForegroundPermissionsAsync: async () => checkPermission('location'),
    requestForegroundPermissionsAsync: () => requestPermission('location'),
    hasServicesEnabledAsync: async () => device.isLocationOn,
    enableNetworkProviderAsync: turnLocationOn,
    getCurrentPositionAsync: readPosition,
  },
  ExpoTrackingTransparency: {
    getPermissionsAsync: async () => checkPermission('tracking'),
    requestPermissionsAsync: () => requestPermission('tracking'),
  },
  ExpoSecureStore: {
    async getValueWithKeyAsync(key: string) {
      if (device.failingReads > 0) {
        device.failingReads--;
        throw new Error('KeyStore exception');
      }
      return secrets.get(key) ?? null;
    },
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  FileSystem: {
    constants: {cacheDirectory: 'file:///cache'},
    FileSystemDirectory: Folder,
    FileSystemFile: Document,
  },
  PinHash: {matches: async (pin: string, hash: string) => compareSync(pin, hash)},
};

const projectFolder = join(__dirname, '..');

function createMember(name: string, implementation: unknown) {
  const isClass = /^[A-Z]/.test(name);
  return isClass
    ? (implementation ?? class extends SharedObject {})
    : jest.fn((implementation as () => unknown) ?? (async () => null));
}

function createModule(
  names: string[],
  {constants = {}, ...responses}: ModuleMembers = {},
): ModuleMembers {
  const members = [...names, 'addListener', 'removeListeners'].map(name => [
    name,
    createMember(name, responses[name]),
  ]);
  return {...Object.fromEntries(members), ...constants, getConstants: () => constants};
}

for (const [name, responses] of Object.entries(coreModules)) {
  Object.defineProperty(NativeModules, name, {
    value: createModule(Object.keys(responses), responses),
  });
}
jest.unmock('react-native/Libraries/AppState/AppState');
jest.unmock('react-native/Libraries/Linking/Linking');
if (platform === 'ios') {
  jest.doMock('react-native/Libraries/Modal/Modal', () => jest.requireActual('./IphoneModal'));
}

for (const [packageName, modules] of Object.entries(reactModules)) {
  const {getNames} = readNativeCode(join(projectFolder, 'node_modules', packageName), platform);
  for (const [name, responses] of Object.entries(modules)) {
    const names = getNames(name);
    if (names.length) {
      Object.defineProperty(NativeModules, name, {value: createModule(names, responses)});
    }
  }
}

const expoPackages = ['modules', 'node_modules', 'node_modules/@expo'].flatMap(folder =>
  readdirSync(join(projectFolder, folder)).map(name => join(projectFolder, folder, name)),
);
for (const folder of expoPackages.filter(name =>
  existsSync(join(name, 'expo-module.config.json')),
)) {
  const {modules, getNames} = readNativeCode(folder, platform);
  for (const name of modules) {
    const members = createModule(getNames(name), expoModules[name]);
    const module = Object.assign(new NativeModule(), members);
    globalThis.expo.modules[name] = module;
  }
}
jest.unmock('expo-modules-core');

// Use the `fetch` of Node.js, because Jest's React Native environment replaces the global one.
const network: {fetch: typeof fetch} = runInThisContext('({fetch})');

/** The response to requests that the app sends to third-party services. */
const thirdPartyResponse = {
  IdentityId: 'guest',
  Credentials: {AccessKeyId: 'id', SecretKey: 'key'},
};

/** The characters that a header may contain. Android fails to send a request with any other character. */
const HEADER_VALUE = /^[\t -~]*$/;

/** Sends a request without the app's timeout, because a busy machine may need longer. */
const fakeFetch = jest.fn(async (address: string, {signal: _, ...options}: RequestInit = {}) => {
  const isSendable = Object.values(options.headers ?? {}).every(value => HEADER_VALUE.test(value));
  if (!device.isOnline || !isSendable) {
    throw new TypeError('Network request failed');
  }
  return address.startsWith('http://localhost')
    ? network.fetch(address, options)
    : new Response(JSON.stringify(thirdPartyResponse));
});
jest.doMock('expo/src/winter/fetch', () => ({fetch: fakeFetch}));

// Animations need the native id of a view. This renderer has no such ids, so return a fake one.
jest.doMock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  findNodeHandle: () => 1,
  dispatchCommand: (_view: unknown, command: string) => device.pageCommands.push(command),
}));
