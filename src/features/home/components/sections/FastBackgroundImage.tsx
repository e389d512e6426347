import type {ComponentProps, ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {RemoteImage} from '#/components/cards/RemoteImage';

type FastBackgroundImageProps = {
  sourceUri?: string | null;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  priority?: ComponentProps<typeof RemoteImage>['priority'];
  children?: ReactNode;
};

/** A box with an image behind its content. It stays grey until the image has loaded. */
export function FastBackgroundImage({
  sourceUri,
  style,
  imageStyle,
  priority = 'low',
  children,
}: FastBackgroundImageProps) {
  return (
    <View accessibilityIgnoresInvertColors style={[styles.box, style]}>
      <RemoteImage
        priority={priority}
        style={[StyleSheet.absoluteFill, imageStyle]}
        uri={sourceUri}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({box: {overflow: 'hidden', backgroundColor: '#EEEEEE'}});
