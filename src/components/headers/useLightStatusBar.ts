import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {statusBar} from '#/platform/statusBar';

/** White text in the phone's status bar while the screen is in front, since its top is dark. */
export const useLightStatusBar = () =>
  useFocusEffect(
    useCallback(() => {
      statusBar.setContent('light');
      return () => statusBar.setContent('dark');
    }, []),
  );
