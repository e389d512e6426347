import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {useInterval} from '#/core/useInterval';
import {translate} from '#/localisation/i18n';

const SECONDS_BEFORE_RESEND = 30;

const getResendTime = () => Date.now() + SECONDS_BEFORE_RESEND * 1000;
const getSecondsUntil = (time: number) => Math.round((time - Date.now()) / 1000);

/**
 * A button that requests another code. It is disabled during a countdown, so that the previous code has time
 * to arrive.
 */
export function ResendCode({onPress}: {onPress: () => void}) {
  const [resendTime, setResendTime] = useState(getResendTime);
  const [countdown, setCountdown] = useState(SECONDS_BEFORE_RESEND);
  const isWaiting = countdown > 0;

  // Timers stop while the user looks for the code in another app, so compare with the clock. Also count down
  // each second, because the user may set the clock back.
  useInterval(true, 1000, () => {
    const left = getSecondsUntil(resendTime);
    setCountdown(before => Math.max(Math.min(before - 1, left), 0));
  });

  const resend = () => {
    setResendTime(getResendTime());
    setCountdown(SECONDS_BEFORE_RESEND);
    onPress();
  };

  return (
    <TextButton
      contentStyle={styles.button}
      disabled={isWaiting}
      onPress={resend}
      text={
        isWaiting
          ? translate('onboarding_otp_wait_resend_code_countdown', {count: countdown})
          : translate('onboarding_otp_resend_code')
      }
      textStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  button: {alignItems: 'flex-start', paddingHorizontal: 0},
  // Digits of equal width keep the text in place during the countdown.
  text: {fontVariant: ['tabular-nums']},
});
