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
  /**
   * A title above the description. The description is the heading for screen readers, because it says what to
   * type.
   */
  title?: string;
  /** Shows the progress bar of the sign-up as complete. */
  showHeaderDivider?: boolean;
  /** Called if the system keyboard could not be closed. */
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
    <SafeScreen isLocked={group.disabled}>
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
  // The content fills the screen. It scrolls if the screen is too short for all keys.
  group: {flexGrow: 1},
  title: {
    ...textStyles.heading,
    marginTop: spacing.spacing2x,
    marginHorizontal: spacing.gutter,
    textAlign: 'center',
  },
});
