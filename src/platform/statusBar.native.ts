import {Platform, StatusBar} from 'react-native';

export const statusBar = {
  setContent(colour: 'dark' | 'light') {
    if (Platform.OS === 'android') {
      StatusBar.setBarStyle(`${colour}-content`, true);
    }
  },
};
