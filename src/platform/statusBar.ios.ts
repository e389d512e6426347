import {requireNativeModule} from 'expo';

interface StatusBar {
  setContent(colour: 'dark' | 'light'): Promise<void>;
}

const nativeStatusBar = requireNativeModule<StatusBar>('StatusBar');

export const statusBar = {
  setContent(colour: 'dark' | 'light') {
    nativeStatusBar.setContent(colour);
  },
};
