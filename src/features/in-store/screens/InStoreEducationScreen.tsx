import {ScrollView, StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {colors, spacing} from '#/theme/theme';
import {InStoreSteps} from '../components/InStoreSteps';
import {ToggleableReturnInstruction} from '../components/ToggleableReturnInstruction';

/** How to pay in a shop, and how to bring something back. */
export function InStoreEducationScreen() {
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <InStoreSteps />
        <ToggleableReturnInstruction />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  content: {
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.spacing2x,
    paddingTop: spacing.spacing1x,
    paddingBottom: spacing.spacing4x,
  },
});
