import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';
import {readGradient} from '#/theme/colorGradient';
import {customColors} from '#/theme/theme';

/** Fills its parent with the theme's `goldGradient`, behind the parent's other children. */
export function GoldBackground() {
  return (
    <LinearGradient
      colors={readGradient(customColors.goldGradient)}
      end={{x: 0, y: 0}}
      start={{x: 0, y: 1}}
      style={[StyleSheet.absoluteFill, styles.behind]}
    />
  );
}

const styles = StyleSheet.create({behind: {zIndex: -1}});
