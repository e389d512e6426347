import {StatusBar} from 'react-native';

export const statusBar = {
  setContent: (colour: 'dark' | 'light') => StatusBar.setBarStyle(`${colour}-content`, true),
};
