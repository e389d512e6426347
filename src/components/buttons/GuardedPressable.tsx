import {type ComponentProps, useEffect, useState} from 'react';
import {useIsCurrentScreen} from '#/components/sheets/useIsCurrentScreen';
import {DOUBLE_TAP_MS, isHastyPress} from '#/platform/presses';
import {MultiplatformPressable} from './MultiplatformPressable';

/**
 * For buttons that sign, pay, order or delete. The second tap of a double tap could hit such a button just as
 * it appears, so taps are ignored until its label has been visible for 700 ms. Quick repeated taps at the
 * same place are ignored too, but only for the first second.
 */
export function GuardedPressable({
  onPress,
  style,
  ...rest
}: ComponentProps<typeof MultiplatformPressable>) {
  const isCurrentScreen = useIsCurrentScreen();
  const {accessibilityLabel, 'aria-busy': isBusy, 'aria-checked': isChecked} = rest;
  const shown = [accessibilityLabel, isBusy, isChecked, isCurrentScreen].join();
  const [readable, setReadable] = useState({shown: '', at: Infinity});
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Wait for the next frame, because a slow phone shows the label some time after this effect.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setReadable({shown, at: performance.now()}), DOUBLE_TAP_MS);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
      setReadable({shown: '', at: Infinity});
    };
  }, [shown]);
  const readableAt = readable.shown === shown ? readable.at : Infinity;
  return (
    <MultiplatformPressable
      {...rest}
      onPress={() => {
        if (!isHastyPress(readableAt)) {
          onPress?.();
        }
      }}
      style={[style, readableAt === Infinity && {pointerEvents: 'none'}]}
    />
  );
}
