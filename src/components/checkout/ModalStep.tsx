import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

type ModalStepProps = {
  title?: string;
  errorMessage?: string;
  subtitle?: string;
  children?: ReactNode;
  /** Without it there is no main button. */
  onNext?: () => void;
  buttonText?: string;
  isAwaitingNetworkRequest?: boolean;
  disableCTA?: boolean;
  secondaryCTA?: () => void;
  secondaryCTAText?: string;
};

export function ModalStep({
  title,
  errorMessage,
  subtitle,
  children,
  onNext,
  buttonText = translate('direct_integration_continue_button'),
  isAwaitingNetworkRequest = false,
  disableCTA = false,
  secondaryCTA,
  secondaryCTAText = translate('direct_integration_continue_button'),
}: ModalStepProps) {
  return (
    <View style={styles.step}>
      <ScreenTitle>{title}</ScreenTitle>
      {errorMessage ? <ErrorLabel style={styles.error}>{errorMessage}</ErrorLabel> : null}
      {subtitle ? <Text style={textStyles.body}>{subtitle}</Text> : null}
      {children}
      <ActionButtons
        disabled={disableCTA || isAwaitingNetworkRequest}
        loading={isAwaitingNetworkRequest}
        onPress={onNext}
        onSecondPress={secondaryCTA}
        secondText={secondaryCTAText}
        style={styles.buttons}
        text={buttonText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  step: {flexGrow: 1, gap: spacing.spacing2x, paddingTop: spacing.spacing2x},
  error: {marginHorizontal: 0, textAlign: 'left'},
  buttons: {marginTop: 'auto'},
});
