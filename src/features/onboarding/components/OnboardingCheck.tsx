import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {TextButton} from '#/components/buttons/TextButton';
import {FieldError} from '#/components/fields/FieldError';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {createVerificationCode} from '../phone-verification/actions';

const SECONDS_BEFORE_RESEND = 30;

interface OnboardingCheckProps {
  isLoading: boolean;
  /** Why another code could not be sent. It can be requested again at once. */
  errorMessage?: string | null;
}

/** A button that requests another code, and the terms that the user accepts by continuing. */
export function OnboardingCheck({isLoading, errorMessage}: OnboardingCheckProps) {
  const [countdown, setCountdown] = useState(SECONDS_BEFORE_RESEND);
  const isWaiting = countdown > 0 && !errorMessage;
  const dispatch = useDispatch();

  useEffect(() => {
    if (countdown > 0) {
      const timer = setTimeout(() => setCountdown(countdown - 1), 1000);
      return () => clearTimeout(timer);
    }
  }, [countdown]);

  const resend = () => {
    setCountdown(SECONDS_BEFORE_RESEND);
    dispatch(createVerificationCode(false));
  };

  return (
    <View style={styles.content}>
      <View>
        <FieldError text={errorMessage} />
        <TextButton
          contentStyle={styles.resend}
          disabled={isWaiting || isLoading}
          onPress={resend}
          text={
            isWaiting
              ? translate('onboarding_otp_wait_resend_code_countdown', {countdown})
              : translate('onboarding_otp_resend_code')
          }
          textStyle={styles.resendText}
        />
      </View>
      <Text style={textStyles.caption}>{translate('onboarding_credit_check_description_1')}</Text>
      <Text style={textStyles.caption}>{translate('onboarding_credit_check_description_2')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacingOneAndHalfx},
  resend: {alignItems: 'flex-start', paddingHorizontal: 0},
  // Keeps the text around the seconds from moving.
  resendText: {fontVariant: ['tabular-nums']},
});
