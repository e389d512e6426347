import {type ReactNode, useMemo} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {SafeAreaViewWithToast} from './SafeAreaViewWithToast';
import {errorMesssageToToast, type ToastMessage} from './toastMessage';

type SafeAreaViewWithErrorProps = {
  /** The error that a slice holds. */
  errorMessage?: ToastMessage | null;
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
