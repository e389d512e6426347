import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {FlatButton} from '#/components/buttons/FlatButton';
import {spacing} from '#/theme/theme';
import {vipPlusGradient} from './vipPlusGradient';

type LinearGradientButtonProps = {
  text: string;
  onPress: () => void;
  isLoading?: boolean;
  /** Set this if a press costs money. The button then ignores the second tap of a double tap. */
  isGuarded?: boolean;
};

/** A screen's main button, in the colours of VIP Plus. */
export function LinearGradientButton({
  text,
  onPress,
  isLoading,
  isGuarded,
}: LinearGradientButtonProps) {
  return (
    <View style={styles.pill}>
      {!isLoading && (
        <LinearGradient
          colors={vipPlusGradient}
          end={{x: 0.5, y: 1}}
          start={{x: 0, y: 0.5}}
          style={StyleSheet.absoluteFill}
        />
      )}
      <FlatButton
        color="transparent"
        disabled={isLoading}
        isGuarded={isGuarded}
        loading={isLoading}
        onPress={onPress}
        text={text}
      />
    </View>
  );
}

const styles = StyleSheet.create({pill: {borderRadius: spacing.spacing3x, overflow: 'hidden'}});
