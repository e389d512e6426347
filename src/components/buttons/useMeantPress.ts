import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useRef} from 'react';
import type {GestureResponderEvent, View} from 'react-native';
import {CoverContext} from '#/components/sheets/Cover';
import {addTarget, isMeant, lookAt, type Target} from '#/platform/meantPresses';
import {getPressTime} from '#/platform/watchPresses';

/**
 * Gives the `ref` of something that can be pressed, and tells whether a press was meant for it. Its
 * text says what a press means, and beside that what is in `meaning`. Where neither tells one step from
 * the next, as with a "Continue" that follows another, give each a `key` of its own.
 */
export function useMeantPress(...meaning: unknown[]) {
  const ref = useRef<View>(null);
  const screen = useContext(NavigationContext);
  const cover = useContext(CoverContext);
  const getLook = useRef<Target>(() => undefined);
  getLook.current = () => {
    const element = ref.current as unknown as Element | null;
    const isInFront = screen?.isFocused() ?? true;
    return element && isInFront ? lookAt(element, cover, ...meaning) : undefined;
  };
  const target = useRef<Target>(() => getLook.current()).current;
  useEffect(() => addTarget(target), [target]);
  return {
    ref,
    isMeant(press?: GestureResponderEvent) {
      const time = press && getPressTime(press);
      return time === undefined || isMeant(target, time);
    },
  };
}
