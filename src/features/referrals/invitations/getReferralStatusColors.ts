import type {ReferredNextStep} from '#/api/types/referrals';
import {customColors} from '#/theme/theme';

const {lightGray: grey, tavuBlue: blue, tavuWarning: red} = customColors;

type StepColors = [first: string, second: string, third: string];

const colorsByNextStep: Partial<Record<ReferredNextStep, StepColors>> = {
  SIGNUP: [grey, grey, grey],
  VERIFICATION: [blue, grey, grey],
  TXN: [blue, blue, grey],
  REJECTED: [red, red, red],
};

/** The colours for the three steps of an invited friend: signing up, being verified, and buying something. */
export const getReferralStatusColors = (nextStep: ReferredNextStep): StepColors =>
  colorsByNextStep[nextStep] ?? [blue, blue, blue];
