import type {RouteName} from '#/core/navigation';
import type {ProcessedVerificationStep} from './reducer';

/** The position of a screen within the identity verification. */
interface StepValues {
  /** The index of the screen's step, or -1 if the user doesn't need that step. */
  curIdx: number;
  /** How much of the verification is done, from 0 to 1. */
  curProgress: number;
  curStep?: ProcessedVerificationStep;
  nextStep: RouteName;
}

const hasScreen = ({stepName}: ProcessedVerificationStep) => stepName !== undefined;
const isIncomplete = (step: ProcessedVerificationStep) => hasScreen(step) && !step.isComplete;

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
    nextStep: steps.slice(curIdx + 1).find(isIncomplete)?.stepName ?? lastStep,
  };
}

/**
 * Returns the screen of the first step that isn't complete. If a loan was rejected although all steps are
 * complete, the back end is still checking them, so the user has nothing to do.
 */
export function getFirstStep(
  steps: ProcessedVerificationStep[],
  isLoanRejected = false,
): RouteName {
  const first = steps.find(isIncomplete) ?? steps.find(hasScreen);
  return isLoanRejected && first?.isComplete
    ? 'VerifySuccess'
    : (first?.stepName ?? 'INEVerifyIntervention');
}
