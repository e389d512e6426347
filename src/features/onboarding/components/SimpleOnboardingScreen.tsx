import {useRef, useState} from 'react';
import type {TextInput, TextInputProps} from 'react-native';
import {useDispatch} from 'react-redux';
import {FormField} from '#/components/fields/FormField';
import {emitAnalyticEventAction, type PlainEventName} from '#/core/analytics';
import {clearErrorMessage} from '#/session/signed-out/actions';
import {OnboardingScreen, type OnboardingScreenProps} from './OnboardingScreen';

export interface SimpleOnboardingScreenProps extends OnboardingScreenProps {
  value?: string;
  updateValue?: (text: string) => void;
  /** The label of the first field. By default, the label of the screen. */
  placeholder?: string;
  /** An example that is shown while the field is empty. */
  example?: string;
  keyboardType?: TextInputProps['keyboardType'];
  autoComplete?: TextInputProps['autoComplete'];
  autocapitalize?: TextInputProps['autoCapitalize'];
  /** Whether the keyboard opens with the screen. By default, it does. */
  autoFocus?: boolean;
  /** The error in the typed text. The button stays enabled, and shows this error when pressed. */
  error?: string | null;
  /** Hides the typed characters in both fields. */
  secureTextEntry?: boolean;
  /** Hides the first field, for screens that pass their own fields as children. */
  hideInput?: boolean;
  secondaryInput?: {
    value: string;
    keyboardType?: TextInputProps['keyboardType'];
    autoComplete?: TextInputProps['autoComplete'];
    placeHolder?: string;
    error?: string | null;
  };
  secondaryUpdateValue?: (text: string) => void;
  onSubmitAnalyticEventName?: PlainEventName;
}

/** A form with one or two text fields, in the layout of the signed-out screens. */
export function SimpleOnboardingScreen({
  value = '',
  updateValue,
  placeholder,
  example,
  keyboardType,
  autoComplete,
  autocapitalize,
  autoFocus = true,
  error,
  secureTextEntry,
  hideInput = false,
  secondaryInput,
  secondaryUpdateValue,
  onSubmitAnalyticEventName,
  onSubmit,
  errorMessage,
  isValid = false,
  children,
  ...frame
}: SimpleOnboardingScreenProps) {
  /** The texts that both fields contained when the button was last pressed. */
  const [submittedTexts, setSubmittedTexts] = useState<(string | undefined)[]>([]);
  const dispatch = useDispatch();

  const submit = () => {
    setSubmittedTexts([value, secondaryInput?.value]);
    if (!isValid) {
      return;
    }
    if (onSubmitAnalyticEventName) {
      dispatch(emitAnalyticEventAction({name: onSubmitAnalyticEventName}));
    }
    onSubmit?.();
  };

  const secondInput = useRef<TextInput>(null);
  const submitOrFocusNext = () =>
    isValid || !secondInput.current ? submit() : secondInput.current.focus();

  const change = (update?: (text: string) => void) => (text: string) => {
    update?.(text);
    // Clear the error, which was about the previous text.
    dispatch(clearErrorMessage());
  };

  return (
    <OnboardingScreen
      {...frame}
      errorMessage={hideInput ? errorMessage : null}
      isValid={isValid || Boolean(error || secondaryInput?.error)}
      onSubmit={submit}
    >
      {!hideInput && (
        <FormField
          accessibilityLabel={placeholder ?? frame.label}
          autoCapitalize={autocapitalize}
          autoComplete={autoComplete}
          autoFocus={autoFocus}
          error={error}
          isSubmitted={value === submittedTexts[0]}
          keyboardType={keyboardType}
          label={placeholder}
          onChangeText={change(updateValue)}
          onSubmitEditing={submitOrFocusNext}
          placeholder={example}
          refusal={secondaryInput ? null : errorMessage}
          secureTextEntry={secureTextEntry}
          value={value}
        />
      )}
      {secondaryInput && (
        <FormField
          autoComplete={secondaryInput.autoComplete}
          error={secondaryInput.error}
          isSubmitted={secondaryInput.value === submittedTexts[1]}
          keyboardType={secondaryInput.keyboardType}
          label={secondaryInput.placeHolder}
          onChangeText={change(secondaryUpdateValue)}
          onSubmitEditing={submit}
          ref={secondInput}
          refusal={errorMessage}
          secureTextEntry={secureTextEntry}
          value={secondaryInput.value}
        />
      )}
      {children}
    </OnboardingScreen>
  );
}
