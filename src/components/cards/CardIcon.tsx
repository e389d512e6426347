import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {RemoteImage} from './RemoteImage';

type CardIconProps = {
  /** The URL of the image. */
  icon?: string | null;
  containerStyle?: StyleProp<ViewStyle>;
  /** Must set the size of the image. */
  imageStyle: StyleProp<ViewStyle>;
  addBorder?: boolean;
  /** Shows a placeholder instead of loading the image. */
  showLoadingIndicator?: boolean;
  priority?: 'low' | 'normal' | 'high';
};

export function CardIcon({
  icon,
  containerStyle,
  imageStyle,
  addBorder = false,
  showLoadingIndicator = false,
  priority,
}: CardIconProps) {
  const style = [imageStyle, addBorder && styles.border];
  return (
    <View style={containerStyle}>
      {showLoadingIndicator ? (
        <FadingPlaceholder cycle={4000} style={style} />
      ) : (
        <RemoteImage priority={priority} style={style} uri={icon} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  border: {borderWidth: StyleSheet.hairlineWidth, borderColor: 'rgba(0, 0, 0, 0.2)'},
});
