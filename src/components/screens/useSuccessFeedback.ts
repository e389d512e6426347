import {useEffect} from 'react';
import {playHaptic} from '#/platform/playHaptic';
import {useToastIfLeftEarly} from './useToastIfLeftEarly';

/** For a screen that says that something is done. The phone does too, and a toast if nobody reads it. */
export function useSuccessFeedback(title?: string, text?: string) {
  useEffect(() => playHaptic('success'), []);
  useToastIfLeftEarly(title, text);
}
