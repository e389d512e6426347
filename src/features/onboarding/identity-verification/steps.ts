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

/** Steps that the app doesn't know have no screen, so the user can't complete them. */
const isIncomplete = ({stepName, isComplete}: ProcessedVerificationStep) =>
  stepName !== undefined && !isComplete;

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
 * Returns the screen of the first step that isn't complete, or else the one for identity documents. If a loan was
 * rejected while the back end is checking documents that the user has just sent, there is nothing to do. Complete steps
 * don't prove that, because they may stay complete after a bad result. Returns undefined if the result has to be
 * fetched first.
 */
export function getFirstStep(
  {processedVerificationSteps: steps, userVerificationStatus: result}: RootState['kyc'],
  isLoanRejected = false,
): RouteName | undefined {
  const next = steps.find(isIncomplete);
  const idStep = steps.find(({stepName}) => stepName === 'INEVerifyIntervention');
  if (isLoanRejected && !next) {
    if (!result && idStep) {
      return undefined;
    }
    if (result && !FINAL_RESULTS.includes(result.verificationStatus)) {
      return 'VerifySuccess';
    }
  }
  const first =
    next ?? idStep ?? (isLoanRejected ? undefined : steps.find(({stepName}) => stepName));
  return first?.stepName ?? 'INEVerifyIntervention';
}
