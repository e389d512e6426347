import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {TavuToastMessage} from './TavuToastMessage';
import type {Toast} from './toastMessage';

type SafeAreaViewWithToastProps = {
  toast?: Toast | null;
  toastCustomDelay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function SafeAreaViewWithToast({
  toast,
  toastCustomDelay,
  style,
  children,
}: SafeAreaViewWithToastProps) {
  return (
    <SafeAreaView style={[styles.view, style]}>
      <TavuToastMessage
        customDelay={toastCustomDelay}
        toastMessage={toast?.toastMessage}
        type={toast?.type}
      />
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({view: {flex: 1, overflow: 'hidden'}});
