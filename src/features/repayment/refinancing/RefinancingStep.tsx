import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {colors, spacing} from '#/theme/theme';

type RefinancingStepProps = {
  /** The user's progress through the refinancing, from 0 to 1. */
  progress: number;
  footer: ReactNode;
  isLocked?: boolean;
  children: ReactNode;
};

export function RefinancingStep({progress, ...screen}: RefinancingStepProps) {
  return (
    <View style={styles.screen}>
      <ProgressBarTavu customStyle={styles.progress} progress={progress} />
      <ScreenWithFooter {...screen} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  progress: {marginBottom: spacing.spacing1x},
});
