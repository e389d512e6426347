import {ScrollView, StyleSheet} from 'react-native';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {spacing} from '#/theme/theme';
import {InStoreSteps} from '../components/InStoreSteps';
import {ToggleableReturnInstruction} from '../components/ToggleableReturnInstruction';

/** Explains how to pay in a physical shop, and how to return a product. */
export function InStoreEducationScreen() {
  return (
    <SafeScreen>
      <ScrollView contentContainerStyle={styles.content}>
        <InStoreSteps />
        <ToggleableReturnInstruction />
      </ScrollView>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.spacing2x,
    paddingTop: spacing.spacing1x,
    paddingBottom: spacing.spacing4x,
  },
});
