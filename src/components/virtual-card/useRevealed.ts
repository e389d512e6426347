import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {AppState} from 'react-native';
import {announce} from '#/platform/announcement';
import {preventScreenshots} from '#/platform/screenPrivacy';
import {spellDigits} from './spellDigits';

/**
 * Whether a card's number, security code or PIN is shown. It is covered again when the person leaves
 * the screen or the app. As long as the screen is in front, the phone takes no screenshots.
 */
export function useRevealed(isInitiallyRevealed = false) {
  const [isRevealed, setIsUncovered] = useState(isInitiallyRevealed);
  useFocusEffect(preventScreenshots);
  useFocusEffect(
    useCallback(() => {
      const cover = () => setIsUncovered(false);
      const subscription = AppState.addEventListener('change', cover);
      return () => {
        subscription.remove();
        cover();
      };
    }, []),
  );
  return {
    isRevealed,
    /** The value is told as well, to those who can't see it. */
    toggle(value?: string) {
      if (value && !isRevealed) {
        announce(spellDigits(value));
      }
      setIsUncovered(!isRevealed);
    },
  };
}
