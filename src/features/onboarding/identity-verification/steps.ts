import {StackActions} from '@react-navigation/native';
import {navigationRef, type RouteName} from '#/core/navigation';
import type {ProcessedVerificationStep} from './reducer';

/** Where a screen of the verification stands. */
export interface StepValues {
  /** The place of its step in the list, from 0. It is -1 for one that isn't there. */
  curIdx: number;
  /** From 0 to 1. */
  curProgress: number;
  curStep?: ProcessedVerificationStep;
  nextStep: RouteName;
}

const hasScreen = ({stepName}: ProcessedVerificationStep) => stepName !== undefined;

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
    nextStep: steps.slice(curIdx + 1).find(hasScreen)?.stepName ?? lastStep,
  };
}

/** Where the verification begins: with what is still to be done. */
export function getFirstStep(steps: ProcessedVerificationStep[]): RouteName {
  const possible = steps.filter(hasScreen);
  const first = possible.find(({isComplete}) => !isComplete) ?? possible[0];
  return first?.stepName ?? 'INEVerifyIntervention';
}

export const finalStepValues = (): StepValues => ({curIdx: -1, curProgress: 1, nextStep: 'Home'});

/** Opens a screen in place of the one in front, which is done with: there is no way back to it. */
export const openNextStep = (routeName: RouteName) =>
  navigationRef.dispatch(StackActions.replace(routeName));
