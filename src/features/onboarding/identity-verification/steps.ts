import type {RouteName} from '#/core/navigation';
import type {ProcessedVerificationStep} from './reducer';

/** The position of a screen within the verification. */
interface StepValues {
  /** The index of the screen's step, or -1 if the user doesn't need that step. */
  curIdx: number;
  /** From 0 to 1. */
  curProgress: number;
  curStep?: ProcessedVerificationStep;
  nextStep: RouteName;
}

const hasScreen = ({stepName}: ProcessedVerificationStep) => stepName !== undefined;
const isToDo = (step: ProcessedVerificationStep) => hasScreen(step) && !step.isComplete;

export function getStepValues(
  steps: ProcessedVerificationStep[],
  name: RouteName,
  isInMarketplaceSignup?: boolean | null,
): StepValues {
  const curIdx = steps.findIndex(({stepName}) => stepName === name);
  const lastStep = isInMarketplaceSignup
    ? 'MarketplaceSignupIdVerificationSuccess'
    : 'VerifySuccess';
  return {
    curIdx,
    curProgress: Math.max(curIdx, 0) / Math.max(steps.length, 1),
    curStep: steps[curIdx],
    nextStep: steps.slice(curIdx + 1).find(isToDo)?.stepName ?? lastStep,
  };
}

/** The first step that is still to be done. */
export function getFirstStep(steps: ProcessedVerificationStep[]): RouteName {
  const first = steps.find(isToDo) ?? steps.find(hasScreen);
  return first?.stepName ?? 'INEVerifyIntervention';
}
