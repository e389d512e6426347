import type {ComponentType, ReactNode} from 'react';
import {Dimensions, ScrollView, StyleSheet, Text} from 'react-native';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {SignupFlowHeaderDivider} from '#/components/headers/SignupFlowHeaderDivider';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {textStyles} from '#/components/text/textStyles';
import type {IllustrationProps} from '#/svg/Illustration';
import {spacing} from '#/theme/theme';

const isSmallScreen = Dimensions.get('window').height < 640;

export interface OnboardingScreenProps {
  /** The name of the sign-up step, from which the progress bar calculates the progress. */
  screenName?: string;
  /** An illustration above the label. Small screens don't show it. */
  topIcon?: ComponentType<IllustrationProps>;
  label?: string;
  errorMessage?: string | null;
  children?: ReactNode;
  /** The text of the main button. The button is only shown if `onSubmit` is set as well. */
  cta?: string;
  onSubmit?: () => void;
  isValid?: boolean;
  isLoading?: boolean;
  /** The text of the second button. */
  secondCta?: string;
  onSecondPress?: () => void;
  /** Called once, when the screen is first shown. */
  onMount?: () => void;
}

/** The layout of the signed-out screens: progress bar, label, content and button. */
export function OnboardingScreen({
  screenName,
  topIcon: TopIcon,
  label,
  errorMessage,
  children,
  cta,
  onSubmit,
  isValid = false,
  isLoading = false,
  secondCta,
  onSecondPress,
  onMount,
}: OnboardingScreenProps) {
  useOnOpening(() => onMount?.());

  return (
    <SafeScreen isLocked={isLoading}>
      <SignupFlowHeaderDivider screenName={screenName} />
      <ScrollView
        contentContainerStyle={[styles.column, styles.content]}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        {!isSmallScreen && TopIcon && (
          <TopIcon height={spacing.spacing8x} width={spacing.spacing10x} />
        )}
        {label ? <Text style={styles.label}>{label}</Text> : null}
        {children}
      </ScrollView>
      <ScreenFooter style={styles.column}>
        {errorMessage ? <ErrorLabel style={styles.error}>{errorMessage}</ErrorLabel> : null}
        <ActionButtons
          disabled={!isValid || isLoading}
          loading={isLoading}
          onPress={cta ? onSubmit : undefined}
          onSecondPress={onSecondPress}
          secondText={secondCta}
          text={cta}
        />
      </ScreenFooter>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  column: {width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: spacing.gutter},
  content: {gap: spacing.spacing2x, paddingVertical: spacing.spacing2x},
  label: {...textStyles.value, marginBottom: spacing.spacing1x},
  error: {marginHorizontal: 0, textAlign: 'left'},
});
