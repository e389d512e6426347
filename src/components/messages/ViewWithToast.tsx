import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {TavuToastMessage} from './TavuToastMessage';
import type {Toast} from './toastMessage';

type ViewWithToastProps = {
  toast?: Toast | null;
  toastCustomDelay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function ViewWithToast({toast, toastCustomDelay, style, children}: ViewWithToastProps) {
  return (
    <View style={[styles.view, style]}>
      <TavuToastMessage
        customDelay={toastCustomDelay}
        toastMessage={toast?.toastMessage}
        type={toast?.type}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({view: {flex: 1, overflow: 'hidden'}});
