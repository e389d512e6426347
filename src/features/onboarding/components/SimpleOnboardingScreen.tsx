import {type ReactNode, useRef} from 'react';
import {ScrollView, StyleSheet, type TextInput, type TextInputProps} from 'react-native';
import {useDispatch} from 'react-redux';
import {Input} from '#/components/fields/Input';
import {emitAnalyticEventAction} from '#/core/analytics';
import {colors, spacing} from '#/theme/theme';
import {OnboardingScreen, type OnboardingScreenProps} from './OnboardingScreen';

interface SimpleOnboardingScreenProps extends Omit<OnboardingScreenProps, 'children'> {
  /** A function gets what submits the form, as its button does, for the fields that it draws. */
  children?: ReactNode | ((submitForm: () => void) => ReactNode);
  value?: string;
  updateValue?: (text: string) => void;
  placeholder?: string;
  maxLength?: number;
  keyboardType?: TextInputProps['keyboardType'];
  autocapitalize?: TextInputProps['autoCapitalize'];
  /** Of both fields. */
  secureTextEntry?: boolean;
  /** Leaves the first field out: the screen brings its own as children. */
  hideInput?: boolean;
  secondaryInput?: {
    value: string;
    keyboardType?: TextInputProps['keyboardType'];
    placeHolder?: string;
  };
  secondaryUpdateValue?: (text: string) => void;
  showScrollView?: boolean;
  onSubmitAnalyticEventName?: string;
  onSubmitAnalyticEventParams?: Record<string, unknown>;
}

/** A form of one text field, or two, in the frame of the signed-out screens. */
export function SimpleOnboardingScreen({
  value,
  updateValue,
  placeholder,
  maxLength,
  keyboardType,
  autocapitalize,
  secureTextEntry,
  hideInput = false,
  secondaryInput,
  secondaryUpdateValue,
  showScrollView = false,
  onSubmitAnalyticEventName,
  onSubmitAnalyticEventParams,
  onSubmit,
  errorMessage,
  children,
  ...frame
}: SimpleOnboardingScreenProps) {
  const dispatch = useDispatch();

  const submit = () => {
    if (onSubmitAnalyticEventName) {
      const event = {name: onSubmitAnalyticEventName, params: onSubmitAnalyticEventParams};
      dispatch(emitAnalyticEventAction(event));
    }
    onSubmit?.();
  };

  const secondInput = useRef<TextInput>(null);
  const submitByKey = () => {
    if (frame.isValid && !frame.isLoading) {
      submit();
    } else {
      secondInput.current?.focus();
    }
  };

  const screen = (
    <OnboardingScreen {...frame} errorMessage={value ? errorMessage : null} onSubmit={submit}>
      {!hideInput && (
        <Input
          accessibilityLabel={placeholder ?? frame.label}
          autoCapitalize={autocapitalize ?? (showScrollView ? 'none' : undefined)}
          autoFocus
          keyboardType={keyboardType}
          maxLength={maxLength}
          onChangeText={updateValue}
          onSubmitEditing={submitByKey}
          placeholder={placeholder}
          secureTextEntry={secureTextEntry}
          v2
          value={value}
        />
      )}
      {secondaryInput && (
        <Input
          keyboardType={secondaryInput.keyboardType}
          onChangeText={secondaryUpdateValue}
          onSubmitEditing={submitByKey}
          placeholder={secondaryInput.placeHolder}
          ref={secondInput}
          secureTextEntry={secureTextEntry}
          style={styles.second}
          v2
          value={secondaryInput.value}
        />
      )}
      {typeof children === 'function' ? children(submitByKey) : children}
    </OnboardingScreen>
  );
  return showScrollView ? (
    <ScrollView
      contentContainerStyle={styles.scrolled}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.background}
    >
      {screen}
    </ScrollView>
  ) : (
    screen
  );
}

const styles = StyleSheet.create({
  scrolled: {flexGrow: 1},
  background: {backgroundColor: colors.surface},
  second: {marginTop: spacing.spacing2x},
});
