import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {statusBar} from '#/platform/statusBar';

/** The phone's status bar is written in white while the screen is in front: its top is dark. */
export const useLightStatusBar = () =>
  useFocusEffect(
    useCallback(() => {
      statusBar.setContent('light');
      return () => statusBar.setContent('dark');
    }, []),
  );
