import {useEffect} from 'react';
import {playHaptic} from '#/platform/playHaptic';

/** For a screen that says that something is done: the phone says it too, once. */
export const useSuccessHaptic = () => useEffect(() => playHaptic('success'), []);
