import {StyleSheet, type TextInputProps} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {Input} from '#/components/fields/Input';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';
import {updateVerificationCode} from '../phone-verification/actions';
import {CODE_LENGTH} from '../phone-verification/reducer';

/** The field for the code. The system may offer to fill it in from the message that brought it. */
export function CodeInput({onSubmitEditing}: Pick<TextInputProps, 'onSubmitEditing'>) {
  const code = useSelector(
    ({mobileVerification}: RootState) => mobileVerification.verificationCode,
  );
  const dispatch = useDispatch();

  return (
    <Input
      accessibilityLabel={translate('onboarding_otp_hint')}
      autoComplete="one-time-code"
      keyboardType="number-pad"
      onChangeText={text => dispatch(updateVerificationCode(text))}
      onSubmitEditing={onSubmitEditing}
      placeholder={translate('onboarding_otp_hint')}
      returnKeyType="done"
      style={[styles.field, code.length === CODE_LENGTH && styles.complete]}
      value={code}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    height: spacing.spacing7x,
    marginHorizontal: spacing.spacing2x,
    borderWidth: 1,
    borderBottomWidth: 1,
    borderRadius: 10,
    borderColor: customColors.onSurfaceSecondary,
  },
  complete: {
    borderColor: customColors.tavuBlue,
    backgroundColor: customColors.notificationBackground,
  },
});
