import {useEffect} from 'react';
import {playHaptic} from '#/platform/playHaptic';
import {useToastIfLeftEarly} from './useToastIfLeftEarly';

/** For success screens: plays a haptic, and repeats the message in a toast if the user leaves at once. */
export function useSuccessFeedback(title?: string, text?: string) {
  useEffect(() => playHaptic('success'), []);
  useToastIfLeftEarly(title, text);
}
