import {useEffect} from 'react';
import {playHaptic} from '#/platform/playHaptic';
import {useTellUnread} from './useTellUnread';

/** For a screen that says that something is done. The phone does too, and a toast if nobody reads it. */
export function useSuccess(title?: string, text?: string) {
  useEffect(() => playHaptic('success'), []);
  useTellUnread(title, text);
}
