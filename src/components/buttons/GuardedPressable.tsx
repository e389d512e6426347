import {type ComponentProps, useEffect, useState} from 'react';
import {useIsCurrentScreen} from '#/components/sheets/useIsCurrentScreen';
import {DOUBLE_TAP_MS} from '#/platform/presses';
import {MultiplatformPressable} from './MultiplatformPressable';

/**
 * For buttons that sign, pay, order or delete. The second tap of a double tap could hit such a button just as
 * it appears, so taps are ignored until its label has been visible for 700 ms.
 */
export function GuardedPressable({style, ...rest}: ComponentProps<typeof MultiplatformPressable>) {
  const isCurrentScreen = useIsCurrentScreen();
  const {accessibilityLabel, 'aria-busy': isBusy, 'aria-checked': isChecked} = rest;
  const shown = [accessibilityLabel, isBusy, isChecked, isCurrentScreen].join();
  const [readable, setReadable] = useState('');
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Wait for the next frame, because a slow phone shows the label some time after this effect.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setReadable(shown), DOUBLE_TAP_MS);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
      setReadable('');
    };
  }, [shown]);
  return (
    <MultiplatformPressable
      {...rest}
      style={[style, readable !== shown && {pointerEvents: 'none'}]}
    />
  );
}
