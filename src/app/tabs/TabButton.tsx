import type {BottomTabBarButtonProps} from '@react-navigation/bottom-tabs';
import {PlatformPressable} from '@react-navigation/elements';
import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';
import type {GestureResponderEvent} from 'react-native';
import {useMeantPress} from '#/components/buttons/useMeantPress';

/** Counts the presses that were meant for it, and not for what has just closed over the tabs. */
export function TabButton(button: BottomTabBarButtonProps) {
  const tab = useContext(NavigationContext);
  // The bar is in front together with the screen that holds all tabs, whichever of them is open.
  return (
    <NavigationContext value={tab?.getParent()}>
      <ButtonInFront {...button} />
    </NavigationContext>
  );
}

function ButtonInFront({onPress, ...others}: BottomTabBarButtonProps) {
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
