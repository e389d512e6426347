import {createHash, webcrypto} from 'node:crypto';
import {existsSync, readdirSync} from 'node:fs';
import {join} from 'node:path';
import {runInThisContext} from 'node:vm';
import {compareSync} from 'bcryptjs';
import {NativeModules, Platform} from 'react-native';
import {
  answerDialog,
  checkPermission,
  device,
  leaveApp,
  listenToDevice,
  locationWatches,
  requestPermission,
  tellLocation,
} from './device';
import {readNativeCode} from './nativeCode';
import 'react-native-gesture-handler/jestSetup';

/**
 * Stands in for a phone's native code. Each module has just the names that the native code of its
 * package exports. They answer what stands here, and otherwise null.
 */

type Answers = {constants?: object; [name: string]: unknown};
type Callback = (error: null, answer?: unknown) => void;

const {NativeModule, SharedObject} = globalThis.expo;
const platform = Platform.OS as 'android' | 'ios';

/** What the phone keeps when the app ends. */
const storage = new Map<string, string>();
const secrets = new Map<string, string>();

async function askCardProcessor(path: string, body?: object) {
  const response = await fetch(`${process.env.EXPO_PUBLIC_SANDBOX_ADDRESS}card-processor/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: {'Content-Type': 'application/json'},
    body: body && JSON.stringify(body),
  });
  return response.json();
}

/** "requires_action" is "RequiresAction" in the app. */
const toState = (status: string) =>
  status.replace(/(?:^|_)([a-z])/g, (_, letter: string) => letter.toUpperCase());

async function readPayment(clientSecret: string) {
  const {created, status} = await askCardProcessor(`payment-intents/${clientSecret}`);
  return {paymentIntent: {clientSecret, created, status: toState(status)}};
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

/** On Android those who haven't been asked count as refusing. */
const toAuthorization = ({status}: {status: string}) =>
  status === 'granted' ? 1 : status === 'undetermined' && platform === 'ios' ? -1 : 0;

const ANDROID_PERMISSIONS = {
  'android.permission.ACCESS_COARSE_LOCATION': 'location',
  'android.permission.POST_NOTIFICATIONS': 'notices',
} as const;
type AndroidPermission = keyof typeof ANDROID_PERMISSIONS;

/** React Native's own. */
const coreModules: Record<string, Answers> = {
  AppState: {constants: {initialAppState: 'active'}, getCurrentAppState() {}},
  [platform === 'android' ? 'IntentAndroid' : 'LinkingManager']: {
    canOpenURL: async () => true,
    getInitialURL: async () => null,
    openURL: async (address: string) => void device.opened.push(address),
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

/** Those that React Native itself finds, by package. */
const reactModules: Record<string, Record<string, Answers>> = {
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
        if (!device.isOnline) {
          throw new Error('SERVICE_NOT_AVAILABLE');
        }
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
        const answer = await askCardProcessor('payment-methods', {number: device.cardNumber});
        return answer.id ? {paymentMethod: answer} : {error: answer};
      },
      handleNextAction: async (clientSecret: string) => {
        if (device.closesBank) {
          return {error: {code: 'Canceled', message: 'The payment has been canceled'}};
        }
        await askCardProcessor(`bank/${clientSecret}`, {isApproved: true});
        return readPayment(clientSecret);
      },
      retrievePaymentIntent: readPayment,
    },
    OnrampSdk: {},
  },
  'react-native-blob-util': {
    ReactNativeBlobUtil: {
      actionViewIntent: async (address: string) => void device.opened.push(address),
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
      constants: {appVersion: '1.0.0', buildNumber: '1', systemVersion: '15'},
      getUniqueIdSync: () => 'phone',
      getManufacturerSync: () => 'Google',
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
  getFiles = () => [...device.files].filter(file => file.startsWith(`${this.uri}/`));
  get exists() {
    return this.getFiles().length > 0;
  }
  delete() {
    for (const file of this.getFiles()) {
      device.files.delete(file);
    }
  }
}

/** The app stores none but documents. */
class Document {
  constructor(public uri: string) {}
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
  async move({uri}: Document) {
    this.delete();
    this.uri = uri;
    device.files.add(uri);
  }
  open = () => ({readBytes: () => Buffer.from('%PDF-'), close() {}});
}

async function downloadFileAsync(address: string, {uri}: Document) {
  const {ok} = await network.fetch(address);
  if (!ok) {
    throw new Error('UnableToDownload');
  }
  device.files.add(uri);
  return uri;
}

async function readPosition({mayShowUserSettingsDialog = true} = {}) {
  if (!checkPermission('location').granted) {
    throw new Error('Not authorized to use location services');
  }
  if (!device.isLocationOn) {
    if (platform === 'android' && mayShowUserSettingsDialog) {
      await answerDialog(() => device.asked.push('turn location on'));
    }
    throw new Error('Location request failed due to unsatisfied device settings');
  }
  return {coords: {latitude: 19.4326, longitude: -99.1332, altitude: 2240, accuracy: 20}};
}

const makeIntegrityError = (name: string) =>
  Object.assign(new Error(name), {code: `ERR_APP_INTEGRITY_${name}`});

/** Those for Expo are found by their names. */
const expoAnswers: Record<string, Answers> = {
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
    getStringAsync: async () => device.clipboard,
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
    getCurrentPositionAsync: readPosition,
    addListener: listenToDevice,
    async watchPositionImplAsync(watch: number) {
      locationWatches.add(watch);
      tellLocation();
    },
    removeWatchAsync: async (watch: number) => void locationWatches.delete(watch),
  },
  ExpoTrackingTransparency: {
    getPermissionsAsync: async () => checkPermission('tracking'),
    requestPermissionsAsync: () => requestPermission('tracking'),
  },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  SecretClipboard: {
    async copy(text: string) {
      device.clipboard = text;
    },
    async forget() {
      device.clipboard = '';
    },
  },
  FileSystem: {
    constants: {cacheDirectory: 'file:///cache'},
    FileSystemDirectory: Folder,
    FileSystemFile: Document,
    downloadFileAsync,
  },
  PinHash: {matches: async (pin: string, hash: string) => compareSync(pin, hash)},
};

const root = join(__dirname, '..');

function makeMember(name: string, answer: unknown) {
  const isClass = /^[A-Z]/.test(name);
  return isClass
    ? (answer ?? class extends SharedObject {})
    : jest.fn((answer as () => unknown) ?? (async () => null));
}

function makeModule(names: string[], {constants = {}, ...answers}: Answers = {}): Answers {
  const members = [...names, 'addListener', 'removeListeners'].map(name => [
    name,
    makeMember(name, answers[name]),
  ]);
  return {...Object.fromEntries(members), ...constants, getConstants: () => constants};
}

for (const [name, answers] of Object.entries(coreModules)) {
  Object.defineProperty(NativeModules, name, {value: makeModule(Object.keys(answers), answers)});
}
jest.unmock('react-native/Libraries/AppState/AppState');
jest.unmock('react-native/Libraries/Linking/Linking');
if (platform === 'ios') {
  jest.doMock('react-native/Libraries/Modal/Modal', () => jest.requireActual('./IphoneModal'));
}

for (const [packageName, modules] of Object.entries(reactModules)) {
  const {getNames} = readNativeCode(join(root, 'node_modules', packageName), platform);
  for (const [name, answers] of Object.entries(modules)) {
    const names = getNames(name);
    if (names.length) {
      Object.defineProperty(NativeModules, name, {value: makeModule(names, answers)});
    }
  }
}

const expoPackages = ['modules', 'node_modules', 'node_modules/@expo'].flatMap(folder =>
  readdirSync(join(root, folder)).map(name => join(root, folder, name)),
);
for (const folder of expoPackages.filter(name =>
  existsSync(join(name, 'expo-module.config.json')),
)) {
  const {modules, getNames} = readNativeCode(folder, platform);
  for (const name of modules) {
    const members = makeModule(getNames(name), expoAnswers[name]);
    const module = Object.assign(new NativeModule(), members);
    globalThis.expo.modules[name] = module;
  }
}
jest.unmock('expo-modules-core');

// The one of this environment is made for phones.
const network: {fetch: typeof fetch} = runInThisContext('({fetch})');

/** What the outside services answer that the app calls without native code. */
const cloudAnswer = {IdentityId: 'guest', Credentials: {AccessKeyId: 'id', SecretKey: 'key'}};

/** Without a time limit: a busy machine may load the app's modules for longer than that. */
const answerRequest = jest.fn(async (address: string, {signal: _, ...options}: RequestInit) => {
  if (!device.isOnline) {
    throw new TypeError('Network request failed');
  }
  return address.startsWith('http://localhost')
    ? network.fetch(address, options)
    : new Response(JSON.stringify(cloudAnswer));
});
jest.doMock('expo/src/winter/fetch', () => ({fetch: answerRequest}));

// Animations ask for the number of a view, which this renderer doesn't have.
jest.doMock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  findNodeHandle: () => 1,
  dispatchCommand: (_view: unknown, command: string) => device.pageCommands.push(command),
}));
