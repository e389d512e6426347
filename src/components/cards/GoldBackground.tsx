import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';
import {readGradient} from '#/theme/colorGradient';
import {customColors} from '#/theme/theme';

/** Fills what it is placed in with the theme's `goldGradient`, behind whatever else is in there. */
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
