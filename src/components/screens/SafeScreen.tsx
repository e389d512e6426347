import {HeaderShownContext} from '@react-navigation/elements';
import {NavigationContext} from '@react-navigation/native';
import {createContext, useContext} from 'react';
import {StyleSheet, type ViewProps} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {FormLock} from '#/components/fields/FormLock';
import {colors} from '#/theme/theme';

const IsInSafeScreen = createContext(false);

export type SafeScreenProps = ViewProps & {
  /** Whether the form on this screen is being sent. Meanwhile, the user can only press its `ScreenFooter`. */
  isLocked?: boolean;
};

/**
 * A view that fills the screen, with padding for the system bars. The padding is left out where a header, the
 * tabs or an outer `SafeScreen` already keep the content clear of them.
 */
export function SafeScreen({isLocked = false, style, children, ...rest}: SafeScreenProps) {
  const isInside = useContext(IsInSafeScreen);
  const isUnderHeader = useContext(HeaderShownContext);
  const isAboveTabs = useContext(NavigationContext)?.getState().type === 'tab';
  const keepClear = (isClear = false) => (isInside || isClear ? 'off' : 'additive');
  return (
    <IsInSafeScreen value>
      <SafeAreaView
        {...rest}
        edges={{
          top: keepClear(isUnderHeader),
          bottom: keepClear(isAboveTabs),
          left: keepClear(),
          right: keepClear(),
        }}
        style={[styles.screen, style]}
      >
        <FormLock isLocked={isLocked}>{children}</FormLock>
      </SafeAreaView>
    </IsInSafeScreen>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: colors.background}});
