import type {BottomTabBarButtonProps} from '@react-navigation/bottom-tabs';
import {PlatformPressable} from '@react-navigation/elements';
import type {GestureResponderEvent} from 'react-native';
import {useMeantPress} from '#/components/buttons/useMeantPress';

/** Counts the presses that were meant for it, and not for what has just closed over the tabs. */
export function TabButton({onPress, ...others}: BottomTabBarButtonProps) {
  const {ref, isMeant} = useMeantPress();
  return (
    <PlatformPressable
      {...others}
      onPress={press => {
        if (isMeant(press as GestureResponderEvent)) {
          onPress?.(press);
        }
      }}
      ref={ref}
    />
  );
}
