import {View} from 'react-native';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

export type StepButtonsProps = {
  onNext?: () => void;
  buttonText?: string;
  isAwaitingNetworkRequest?: boolean;
  disableCTA?: boolean;
  /** Ignores the second tap of a double tap. */
  isGuarded?: boolean;
  secondaryCTA?: () => void;
  secondaryCTAText?: string;
  /** An error message about the last press, shown above the buttons. */
  errorMessage?: string;
};

/** The buttons at the end of a checkout step. */
export function StepButtons({
  onNext,
  buttonText = translate('direct_integration_continue_button'),
  isAwaitingNetworkRequest = false,
  disableCTA = false,
  isGuarded,
  secondaryCTA,
  secondaryCTAText = translate('direct_integration_continue_button'),
  errorMessage,
}: StepButtonsProps) {
  return (
    <View style={{gap: spacing.spacing1x}}>
      {errorMessage ? <ErrorLabel>{errorMessage}</ErrorLabel> : null}
      <ActionButtons
        disabled={disableCTA || isAwaitingNetworkRequest}
        isGuarded={isGuarded}
        loading={isAwaitingNetworkRequest}
        onPress={onNext}
        onSecondPress={secondaryCTA}
        secondText={secondaryCTAText}
        text={buttonText}
      />
    </View>
  );
}
