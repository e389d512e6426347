import type {UserVerificationStatus} from '#/api/types/identityVerification';
import type {RouteName} from '#/core/navigation';
import type {RootState} from '#/core/state';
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

/** If a loan is rejected after one of these results, the user has to send other documents. */
const FINAL_RESULTS: UserVerificationStatus['verificationStatus'][] = [
  'REJECTED',
  'EXPIRED',
  'DOCUMENT_MISMATCH_STATUS',
  'VERIFIED',
];

/**
 * Returns the screen of the first step that isn't complete. If a loan was rejected although all steps are
 * complete, the back end is still checking them, so the user has nothing to do. The back end may list no steps.
 * In that case, the latest result shows whether it is still checking the documents.
 */
export function getFirstStep(
  {processedVerificationSteps: steps, userVerificationStatus: result}: RootState['kyc'],
  isLoanRejected = false,
): RouteName {
  const first = steps.find(isIncomplete) ?? steps.find(hasScreen);
  const isUnderReview = first
    ? first.isComplete
    : result !== null && !FINAL_RESULTS.includes(result.verificationStatus);
  return isLoanRejected && isUnderReview
    ? 'VerifySuccess'
    : (first?.stepName ?? 'INEVerifyIntervention');
}
