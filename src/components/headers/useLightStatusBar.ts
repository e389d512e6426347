import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {statusBar} from '#/platform/statusBar';

/**
 * The number of focused screens with a dark header. It is 2 for a moment when the user switches screens,
 * because the new screen gets the focus before the old one loses it.
 */
let darkHeaders = 0;

function countDarkHeader(change: 1 | -1) {
  darkHeaders += change;
  statusBar.setContent(darkHeaders > 0 ? 'light' : 'dark');
}

/** Makes the text in the phone's status bar white while the screen has the focus and its header is dark. */
export const useLightStatusBar = (isTopDark = true) =>
  useFocusEffect(
    useCallback(() => {
      if (isTopDark) {
        countDarkHeader(1);
        return () => countDarkHeader(-1);
      }
    }, [isTopDark]),
  );
