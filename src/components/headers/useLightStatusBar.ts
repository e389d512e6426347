import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {statusBar} from '#/platform/statusBar';

/**
 * The number of focused screens with a dark header. Briefly two, because a screen gets the focus before the
 * previous one loses it.
 */
let darkHeaders = 0;

function countDarkHeader(change: 1 | -1) {
  darkHeaders += change;
  statusBar.setContent(darkHeaders > 0 ? 'light' : 'dark');
}

/** Shows white text in the phone's status bar while the screen has the focus and its header is dark. */
export const useLightStatusBar = (isTopDark = true) =>
  useFocusEffect(
    useCallback(() => {
      if (isTopDark) {
        countDarkHeader(1);
        return () => countDarkHeader(-1);
      }
    }, [isTopDark]),
  );
