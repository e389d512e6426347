import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {createVerificationCode} from '#/features/onboarding/phone-verification/actions';
import {translate} from '#/localisation/i18n';
import {fonts, spacing} from '#/theme/theme';
import {CodeInput} from './CodeInput';

const SECONDS_BEFORE_RESEND = 30;

interface OnboardingCheckProps {
  /** The keyboard's own key for being done was pressed. */
  onSubmitEditing: () => void;
}

/** The code, the way to another one, and what a person consents to by going on. */
export function OnboardingCheck({onSubmitEditing}: OnboardingCheckProps) {
  const [countdown, setCountdown] = useState(SECONDS_BEFORE_RESEND);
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
    <View>
      <CodeInput onSubmitEditing={onSubmitEditing} />
      <MultiplatformPressable
        disabled={countdown > 0}
        displayAndroidAsIOS
        onPress={resend}
        style={styles.resend}
      >
        <Text style={[styles.resendText, countdown > 0 && styles.waiting]}>
          {countdown > 0
            ? translate('onboarding_otp_wait_resend_code_countdown', {countdown})
            : translate('onboarding_otp_resend_code')}
        </Text>
      </MultiplatformPressable>
      <Text style={styles.consent}>{translate('onboarding_credit_check_description_1')}</Text>
      <Text style={styles.consent}>{translate('onboarding_credit_check_description_2')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  resend: {
    minHeight: 44,
    marginTop: spacing.spacing1x,
    justifyContent: 'center',
  },
  resendText: {...fonts.regular, fontSize: 16, textAlign: 'center', color: readableBlue},
  waiting: {fontVariant: ['tabular-nums']},
  consent: {...textStyles.caption, marginTop: spacing.spacingOneAndHalfx},
});
