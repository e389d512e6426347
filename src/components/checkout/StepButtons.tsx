import {View} from 'react-native';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

export type StepButtonsProps = {
  /** Without it there is no main button. */
  onNext?: () => void;
  buttonText?: string;
  isAwaitingNetworkRequest?: boolean;
  disableCTA?: boolean;
  secondaryCTA?: () => void;
  secondaryCTAText?: string;
  /** What came of the last press. */
  errorMessage?: string;
};

/** What leads on from a step, and why it didn't. */
export function StepButtons({
  onNext,
  buttonText = translate('direct_integration_continue_button'),
  isAwaitingNetworkRequest = false,
  disableCTA = false,
  secondaryCTA,
  secondaryCTAText = translate('direct_integration_continue_button'),
  errorMessage,
}: StepButtonsProps) {
  return (
    <View style={{gap: spacing.spacing1x}}>
      {errorMessage ? <ErrorLabel>{errorMessage}</ErrorLabel> : null}
      <ActionButtons
        disabled={disableCTA || isAwaitingNetworkRequest}
        loading={isAwaitingNetworkRequest}
        onPress={onNext}
        onSecondPress={secondaryCTA}
        secondText={secondaryCTAText}
        text={buttonText}
      />
    </View>
  );
}
