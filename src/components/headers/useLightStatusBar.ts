import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {statusBar} from '#/platform/statusBar';

/** Makes the text in the phone's status bar white while this is the current screen and its top is dark. */
export const useLightStatusBar = (isTopDark = true) =>
  useFocusEffect(
    useCallback(() => {
      if (isTopDark) {
        statusBar.setContent('light');
        return () => statusBar.setContent('dark');
      }
    }, [isTopDark]),
  );
