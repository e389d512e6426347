import {useEffect, useEffectEvent} from 'react';
import {Keyboard, ScrollView, StyleSheet, Text} from 'react-native';
import {SignupFlowHeaderDivider} from '#/components/headers/SignupFlowHeaderDivider';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {textStyles} from '#/components/text/textStyles';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {spacing} from '#/theme/theme';
import {IOSPinEntryGroup} from './IOSPinEntryGroup';
import {PinEntryGroup} from './PinEntryGroup';
import type {PinEntryProps} from './pinKeys';

export type PinEntryScreenProps = PinEntryProps & {
  /** Stands above the description, which is the heading: a screen reader is led to what to type. */
  title?: string;
  /** Draws the progress of the signup as complete. */
  showHeaderDivider?: boolean;
  /** Called with the error when the system keyboard could not be closed. */
  handleError?: (error: unknown) => void;
};

export function PinEntryScreen({
  title,
  showHeaderDivider,
  handleError,
  ...group
}: PinEntryScreenProps) {
  const dismissKeyboard = useEffectEvent(() => {
    try {
      Keyboard.dismiss();
    } catch (error) {
      handleError?.(error);
    }
  });
  useEffect(() => dismissKeyboard(), []);

  const Group = devicePlatformIs('ios') ? IOSPinEntryGroup : PinEntryGroup;
  return (
    <SafeScreen>
      {showHeaderDivider && <SignupFlowHeaderDivider overrideFull />}
      {title && <Text style={styles.title}>{title}</Text>}
      <ScrollView
        bounces={false}
        contentContainerStyle={styles.group}
        keyboardShouldPersistTaps="handled"
      >
        <Group {...group} />
      </ScrollView>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  // Fills the screen, and can be scrolled on one that is too short for all keys.
  group: {flexGrow: 1},
  title: {
    ...textStyles.heading,
    marginTop: spacing.spacing2x,
    marginHorizontal: spacing.gutter,
    textAlign: 'center',
  },
});
