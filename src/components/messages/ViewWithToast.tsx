import type {ComponentType, ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {TavuToastMessage} from './TavuToastMessage';
import type {ScreenToast} from './toastMessage';

export type ViewWithToastProps = {
  toast?: ScreenToast | null;
  /** How long the toast stays, in milliseconds. */
  toastCustomDelay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

type Frame = ComponentType<Pick<ViewWithToastProps, 'style' | 'children'>>;

export function ViewWithToast({
  Frame = View,
  toast,
  toastCustomDelay,
  style,
  children,
}: ViewWithToastProps & {Frame?: Frame}) {
  return (
    <Frame style={[styles.view, style]}>
      {children}
      <TavuToastMessage
        customDelay={toastCustomDelay}
        toastMessage={toast?.toastMessage}
        type={toast?.type}
      />
    </Frame>
  );
}

const styles = StyleSheet.create({view: {flex: 1}});
