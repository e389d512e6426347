import {type ReactNode, useEffect, useEffectEvent} from 'react';
import {Dimensions, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {SignupFlowHeaderDivider} from '#/components/headers/SignupFlowHeaderDivider';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {textStyles} from '#/components/text/textStyles';
import {colors, spacing} from '#/theme/theme';

const isSmallScreen = Dimensions.get('window').height < 640;

export interface OnboardingScreenProps {
  /** Tells the progress bar how far the sign-up is. */
  screenName?: string;
  topIcon?: ReactNode;
  label?: string;
  errorMessage?: string | null;
  children?: ReactNode;
  /** The text of the button, which is drawn when there is an `onSubmit` too. */
  cta?: string;
  onSubmit?: () => void;
  isValid?: boolean;
  isLoading?: boolean;
  /** Called once, when the screen is first shown. */
  onMount?: () => void;
}

/** The frame of the signed-out screens: progress, a label, the screen's own content, a button. */
export function OnboardingScreen({
  screenName,
  topIcon,
  label,
  errorMessage,
  children,
  cta,
  onSubmit,
  isValid = false,
  isLoading = false,
  onMount,
}: OnboardingScreenProps) {
  const {bottom} = useSafeAreaInsets();
  const mount = useEffectEvent(() => onMount?.());
  useEffect(() => {
    mount();
  }, []);

  return (
    <View style={[styles.screen, {paddingBottom: bottom + spacing.spacing2x}]}>
      <SignupFlowHeaderDivider screenName={screenName} />
      <View style={styles.column}>
        {topIcon && !isSmallScreen && <View style={styles.icon}>{topIcon}</View>}
        <Text style={[styles.label, isSmallScreen && styles.smallLabel]}>{label}</Text>
        <View style={styles.content}>
          <View style={styles.error}>
            {errorMessage ? <ErrorLabel>{errorMessage}</ErrorLabel> : null}
          </View>
          {children}
        </View>
        {onSubmit && cta ? (
          <FlatButtonLarge
            disabled={!isValid || isLoading}
            loading={isLoading}
            onPress={onSubmit}
            text={cta}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flexGrow: 1, backgroundColor: colors.surface},
  column: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingHorizontal: spacing.gutter,
  },
  icon: {alignItems: 'center', marginTop: spacing.spacing2x},
  label: {
    ...textStyles.value,
    textAlign: 'center',
    marginTop: spacing.spacing2AndHalfx,
  },
  // Of a size at which the texts keep their lines on the narrowest phones.
  smallLabel: {fontSize: 16, marginTop: 0},
  content: {flexGrow: 1, paddingBottom: spacing.spacing2x},
  // Held free for one line, so that the content stays in its place.
  error: {minHeight: spacing.spacing4x, justifyContent: 'flex-end'},
});
