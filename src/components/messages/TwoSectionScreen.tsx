import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {colors, customColors, shadows} from '#/theme/theme';

type TwoSectionScreenProps = {
  topContent?: ReactNode;
  bottomContent?: ReactNode;
  topStyle?: StyleProp<ViewStyle>;
  bottomStyle?: StyleProp<ViewStyle>;
};

/** No screen uses this component yet. `sharedComponents` offers it. */
export function TwoSectionScreen({
  topContent,
  bottomContent,
  topStyle,
  bottomStyle,
}: TwoSectionScreenProps) {
  return (
    <View style={styles.screen}>
      <SafeAreaView edges={['top', 'left', 'right']} style={[styles.top, topStyle]}>
        {topContent}
      </SafeAreaView>
      <SafeAreaView edges={['bottom', 'left', 'right']} style={[styles.bottom, bottomStyle]}>
        {bottomContent}
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.surface},
  top: {backgroundColor: customColors.surfaceSecondary},
  bottom: {
    flex: 1,
    backgroundColor: colors.background,
    boxShadow: shadows.card,
  },
});
