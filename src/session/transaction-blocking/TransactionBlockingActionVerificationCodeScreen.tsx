import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {TextButton} from '#/components/buttons/TextButton';
import {Input} from '#/components/fields/Input';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {textStyles} from '#/components/text/textStyles';
import {navigateBack} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {useEffectWhen} from '#/core/useEffectWhen';
import {translate} from '#/localisation/i18n';
import {readDigits} from '#/localisation/typedText';
import {spacing} from '#/theme/theme';
import {
  reinitTransactionBlockingActionState,
  sendTransactionBlockingActionVerificationCode,
  setTransactionBlockingActionErrorMessage,
  verifyTransactionBlockingActionVerificationCode,
} from './actions';

const CODE_LENGTH = 6;

/**
 * Lets users enter a code that proves that the account is theirs. The back end may require this before
 * another loan.
 */
export function TransactionBlockingActionVerificationCodeScreen() {
  const {uuid, action, loading, codeVerificationSucceeded, errorMessage} = useSelector(
    ({transactionBlockingAction}: RootState) => transactionBlockingAction,
  );
  const dispatch = useDispatch();
  const [code, setCode] = useState('');

  useEffectWhen(uuid, newUuid => dispatch(sendTransactionBlockingActionVerificationCode(newUuid)));
  useEffectWhen(codeVerificationSucceeded, navigateBack);
  // Reset the state only after the screen has closed, so that its text doesn't change while it slides away.
  useEffect(() => () => void dispatch(reinitTransactionBlockingActionState()), [dispatch]);

  const changeCode = (text: string) => {
    setCode(readDigits(text));
    dispatch(setTransactionBlockingActionErrorMessage(''));
  };

  const canVerify = code.length >= CODE_LENGTH && !loading && !codeVerificationSucceeded;
  const verify = () => {
    if (canVerify) {
      dispatch(
        verifyTransactionBlockingActionVerificationCode({
          transactionBlockingActionUuid: uuid,
          code,
        }),
      );
    }
  };

  return (
    <SafeScreen isLocked={loading}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text style={textStyles.label}>
          {translate(
            action === 'EMAIL_OTP'
              ? 'transaction_blocking_action_email_otp_description'
              : 'transaction_blocking_action_mobile_otp_description',
          )}
        </Text>
        <Input
          autoComplete="one-time-code"
          autoFocus
          error={errorMessage}
          keyboardType="phone-pad"
          label={translate('transaction_blocking_action_verification_code_header')}
          onChangeText={changeCode}
          onSubmitEditing={verify}
          placeholder="000000"
          v2
          value={code}
        />
        <View style={styles.help}>
          <Text style={textStyles.body}>
            {translate('transaction_blocking_action_opt_help_text')}
          </Text>
          <TextButton
            isSmall
            onPress={() => dispatch(sendTransactionBlockingActionVerificationCode(uuid))}
            text={translate('transaction_blocking_action_opt_send_again_text')}
          />
        </View>
      </ScrollView>
      <ScreenFooter>
        <ActionButtons
          disabled={!canVerify}
          loading={loading}
          onPress={verify}
          text={translate('transaction_blocking_action_opt_cta_text')}
        />
      </ScreenFooter>
    </SafeScreen>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing2x, padding: spacing.gutter},
  help: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
});
