import {useCallback, useEffect, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {FlatButton} from '#/components/buttons/FlatButton';
import {Input} from '#/components/fields/Input';
import {SafeAreaViewWithError} from '#/components/messages/SafeAreaViewWithError';
import {navigateBack} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {colors, customColors, fonts, spacing} from '#/theme/theme';
import {
  reinitTransactionBlockingActionState,
  sendTransactionBlockingActionVerificationCode,
  verifyTransactionBlockingActionVerificationCode,
} from './actions';

const CODE_LENGTH = 6;

/** Asks for the code by which a person shows that the account is theirs. */
export function TransactionBlockingActionVerificationCodeScreen() {
  const {uuid, action, loading, codeVerificationSucceeded, errorMessage} = useSelector(
    ({transactionBlockingAction}: RootState) => transactionBlockingAction,
  );
  const dispatch = useDispatch();
  const [code, setCode] = useState('');
  const [error, setError] = useState({message: '', count: 0});

  const showError = useCallback(
    (message: string) => setError(({count}) => ({message, count: count + 1})),
    [],
  );
  useEffect(() => showError(errorMessage), [errorMessage, showError]);

  const sendCode = useCallback(() => {
    showError('');
    dispatch(sendTransactionBlockingActionVerificationCode(uuid));
  }, [dispatch, showError, uuid]);
  useEffect(sendCode, [sendCode]);

  useEffect(() => {
    if (codeVerificationSucceeded) {
      navigateBack();
    }
  }, [codeVerificationSucceeded]);
  // Not sooner: what the screen says must not change while it slides away.
  useEffect(() => () => void dispatch(reinitTransactionBlockingActionState()), [dispatch]);

  const changeCode = (text: string) => {
    showError('');
    setCode(text);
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
    <SafeAreaViewWithError containerStyle={styles.screen} errorMessage={error}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text style={styles.description}>
          {translate(
            action === 'EMAIL_OTP'
              ? 'transaction_blocking_action_email_otp_description'
              : 'transaction_blocking_action_mobile_otp_description',
          )}
        </Text>
        <Input
          accessibilityLabel={translate('transaction_blocking_action_verification_code_header')}
          autoComplete="one-time-code"
          autoFocus
          keyboardType="phone-pad"
          onChangeText={changeCode}
          onSubmitEditing={verify}
          placeholder="000000"
          style={styles.code}
          v2
          value={code}
        />
        <View style={styles.help}>
          <Text style={styles.helpText}>
            {translate('transaction_blocking_action_opt_help_text')}
          </Text>
          <FlatButton
            contentStyle={styles.sendAgain}
            fontWeight="bold"
            mode="text"
            onPress={sendCode}
            text={translate('transaction_blocking_action_opt_send_again_text')}
          />
        </View>
      </ScrollView>
      <FlatButton
        disabled={!canVerify}
        fontWeight="bold"
        loading={loading}
        onPress={verify}
        style={styles.button}
        text={translate('transaction_blocking_action_opt_cta_text')}
      />
    </SafeAreaViewWithError>
  );
}

const styles = StyleSheet.create({
  screen: {backgroundColor: colors.background},
  content: {padding: spacing.spacing2x, gap: spacing.spacing2x},
  description: {
    ...fonts.regular,
    fontSize: 16,
    lineHeight: 24,
    color: customColors.secondaryText,
  },
  code: {fontSize: 20, letterSpacing: 4},
  help: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center'},
  helpText: {...fonts.regular, fontSize: 16, color: customColors.secondaryText},
  sendAgain: {paddingHorizontal: spacing.spacing1x},
  button: {margin: spacing.spacing2x},
});
