/** The number of steps of the sign-up. */
const STEP_COUNT = 4;

interface ScreenProgress {
  /** The number of the step that the header shows. */
  step: number;
  /** The number of completed steps that the progress bar shows. */
  done: number;
}

/** The progress of the sign-up on each of its screens. */
const signupProgress: Record<string, ScreenProgress> = {
  CurpDetailsEntry: {step: 1, done: 2},
  DocumentEntry: {step: 2, done: 2},
  ConfirmCurpDetails: {step: 2, done: 2},
  OccupationEntryWithIncome: {step: 3, done: 3},
  ForeignBirthLocation: {step: 3, done: 3},
  AddressEntry: {step: 3, done: 4},
  AddressCompletion: {step: 4, done: 4},
  GeolocationPrompt: {step: 4, done: 4},
};

/** Returns the number of the step that the header shows, and the total number of steps. */
export const getStep = (screenName: string) => ({
  step: signupProgress[screenName]?.step ?? 0,
  total: STEP_COUNT,
});

/** Returns the number of completed steps that the progress bar shows, and the total number of steps. */
export const getSignupStateProgress = (screenName: string) => ({
  steps: signupProgress[screenName]?.done ?? 0,
  total: STEP_COUNT,
});
