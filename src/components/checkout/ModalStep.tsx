import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';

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
  /** Takes the place of the main button's own style. */
  ctaStyle?: StyleProp<ViewStyle>;
  secondaryCTA?: () => void;
  secondaryCTAText?: string;
};

export function ModalStep({
  title,
  errorMessage,
  subtitle,
  children,
  onNext,
  buttonText,
  isAwaitingNetworkRequest = false,
  disableCTA = false,
  ctaStyle,
  secondaryCTA,
  secondaryCTAText,
}: ModalStepProps) {
  const disabled = disableCTA || isAwaitingNetworkRequest;
  return (
    <View style={styles.step}>
      {title ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {errorMessage ? <ErrorLabel>{errorMessage}</ErrorLabel> : null}
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      {children}
      <View style={styles.buttons}>
        {onNext && (
          <FlatButtonLarge
            color={customColors.tavuBlue}
            disabled={disabled}
            loading={isAwaitingNetworkRequest}
            onPress={onNext}
            style={ctaStyle ?? styles.button}
            text={buttonText ?? translate('direct_integration_continue_button')}
          />
        )}
        {secondaryCTA && (
          <FlatButtonLarge
            disabled={disabled}
            mode="outlined"
            onPress={secondaryCTA}
            style={styles.button}
            text={secondaryCTAText ?? translate('direct_integration_continue_button')}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: {flexGrow: 1, gap: spacing.spacing2x, paddingTop: spacing.spacing2x},
  title: {...textStyles.figure, textAlign: 'center'},
  subtitle: {...textStyles.title, fontSize: 14, textAlign: 'center'},
  buttons: {marginTop: 'auto', gap: spacing.spacing1x},
  button: {width: '100%'},
});
