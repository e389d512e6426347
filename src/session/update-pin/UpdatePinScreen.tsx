import {useLayoutEffect} from 'react';
import {Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {FieldError} from '#/components/fields/FieldError';
import {Input, type InputProps} from '#/components/fields/Input';
import {PIN_LENGTH} from '#/components/pin/pinKeys';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {readDigits} from '#/localisation/typedText';
import {resetPinErrorMessage} from '#/session/auth/actions';
import {forgetPins, submitNewPinAction, updateNewPinAction, updateOldPinAction} from './actions';

export function UpdatePinScreen() {
  const {disabled, isAwaitingNetworkRequest, newPin, oldPin} = useSelector(
    ({updatePin}: RootState) => updatePin,
  );
  const errorMessage = useSelector(({auth}: RootState) => auth.errorMessage);
  const dispatch = useDispatch();

  useLayoutEffect(() => {
    // Clear the error message of an earlier visit to this screen.
    dispatch(resetPinErrorMessage());
    return () => {
      dispatch(forgetPins());
    };
  }, [dispatch]);

  const submit = () => {
    if (!disabled) {
      dispatch(submitNewPinAction());
    }
  };

  return (
    <ScreenWithFooter
      footer={
        <ActionButtons
          disabled={disabled}
          loading={isAwaitingNetworkRequest}
          onPress={submit}
          text={translate('ui_update')}
        />
      }
      isLocked={isAwaitingNetworkRequest}
    >
      <FieldError text={errorMessage} />
      <Text style={textStyles.label}>{translate('pin_entry_update_description')}</Text>
      <PinField
        autoFocus
        label={translate('pin_entry_old_pin')}
        onChangeText={pin => dispatch(updateOldPinAction(pin))}
        value={oldPin}
      />
      <PinField
        label={translate('pin_entry_new_pin')}
        onChangeText={pin => dispatch(updateNewPinAction(pin))}
        onSubmitEditing={submit}
        value={newPin}
      />
    </ScreenWithFooter>
  );
}

type PinFieldProps = Pick<InputProps, 'autoFocus' | 'label' | 'onSubmitEditing' | 'value'> & {
  onChangeText: (pin: string) => void;
};

/** A field for a PIN. Accepts only digits, because the lock screen's keypad has no other keys. */
function PinField({onChangeText, ...input}: PinFieldProps) {
  return (
    <Input
      autoComplete="off"
      keyboardType="number-pad"
      onChangeText={text => onChangeText(readDigits(text, PIN_LENGTH, input.value))}
      secureTextEntry
      v2
      {...input}
    />
  );
}
