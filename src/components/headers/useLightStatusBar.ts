import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {statusBar} from '#/platform/statusBar';

/** White text in the phone's status bar while the screen is in front and its top is dark. */
export const useLightStatusBar = (isTopDark = true) =>
  useFocusEffect(
    useCallback(() => {
      if (isTopDark) {
        statusBar.setContent('light');
        return () => statusBar.setContent('dark');
      }
    }, [isTopDark]),
  );
