import {ProgressBarTavu} from '#/components/headers/ProgressBarTavu';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

type StepProgressProps = {stepNumber: number; steps?: number};

/** A progress bar that shows which step of a purchase the user has reached. */
export function StepProgress({stepNumber, steps = 5}: StepProgressProps) {
  return (
    <ProgressBarTavu
      accessibilityLabel={translate('onboarding_step', {0: stepNumber, 1: steps})}
      customStyle={{marginVertical: spacing.spacing1x}}
      progress={stepNumber / steps}
    />
  );
}
