import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {AppState} from 'react-native';
import {announce} from '#/platform/announcement';
import {preventScreenshots} from '#/platform/screenPrivacy';
import {spellDigits} from './spellDigits';

/**
 * Whether a secret, such as a card number or PIN, is revealed. It is hidden again when the user leaves the
 * screen or the app. Screenshots are blocked while it is revealed.
 */
export function useRevealed(isInitiallyRevealed = false) {
  const [isRevealed, setIsRevealed] = useState(isInitiallyRevealed);
  useEffect(() => {
    if (isRevealed) {
      return preventScreenshots();
    }
  }, [isRevealed]);
  useFocusEffect(
    useCallback(() => {
      const hide = () => setIsRevealed(false);
      const subscription = AppState.addEventListener('change', hide);
      return () => {
        subscription.remove();
        hide();
      };
    }, []),
  );
  return {
    isRevealed,
    /**
     * Reveals or hides the secret. If a `value` is passed, screen readers announce it when it is revealed.
     */
    toggle(value?: string) {
      if (value && !isRevealed) {
        announce(spellDigits(value));
      }
      setIsRevealed(!isRevealed);
    },
  };
}
