const {existsSync} = require('node:fs');
const {join} = require('node:path');

const hasFirebase = existsSync(join(__dirname, 'ios/Tavu/GoogleService-Info.plist'));

module.exports = {
  dependencies: {
    // Its step of the build fails without the file.
    ...(!hasFirebase && {
      '@react-native-firebase/crashlytics': {platforms: {ios: {scriptPhases: []}}},
    }),
  },
};
