const {existsSync} = require('node:fs');
const {join} = require('node:path');

const hasFirebase = existsSync(join(__dirname, 'ios/Tavu/GoogleService-Info.plist'));

module.exports = {
  dependencies: {
    // Without GoogleService-Info.plist, the build step of Crashlytics fails.
    ...(!hasFirebase && {
      '@react-native-firebase/crashlytics': {platforms: {ios: {scriptPhases: []}}},
    }),
  },
};
