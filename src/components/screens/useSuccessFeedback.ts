import {useEffect} from 'react';
import {playHaptic} from '#/platform/playHaptic';
import {useToastIfLeftEarly} from './useToastIfLeftEarly';

/**
 * Makes the phone vibrate when a success screen opens. If the user leaves the screen within a second, a toast
 * repeats the message.
 */
export function useSuccessFeedback(title?: string, text?: string) {
  useEffect(() => playHaptic('success'), []);
  useToastIfLeftEarly(title, text);
}
