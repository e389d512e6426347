import {type ReactNode, useMemo} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {CountedMessage} from '#/core/countedMessage';
import {SafeAreaViewWithToast} from './SafeAreaViewWithToast';
import {errorMesssageToToast} from './toastMessage';

type SafeAreaViewWithErrorProps = {
  /** An error message from the store, which is shown as a toast. */
  errorMessage?: CountedMessage | null;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function SafeAreaViewWithError({
  errorMessage,
  containerStyle,
  children,
}: SafeAreaViewWithErrorProps) {
  const {message, count} = errorMesssageToToast(errorMessage);
  const toast = useMemo(
    () => ({type: 'error' as const, toastMessage: {message, count}}),
    [message, count],
  );
  return (
    <SafeAreaViewWithToast style={containerStyle} toast={toast}>
      {children}
    </SafeAreaViewWithToast>
  );
}
