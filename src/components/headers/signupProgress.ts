/** The number of steps of the sign-up. */
const STEP_COUNT = 4;

interface Progress {
  /** The step that the header shows. */
  step: number;
  /** The number of steps that the progress bar shows as done. */
  done: number;
}

/** The progress on each screen of the sign-up. */
const signupProgress: Record<string, Progress> = {
  CurpDetailsEntry: {step: 1, done: 2},
  DocumentEntry: {step: 2, done: 2},
  ConfirmCurpDetails: {step: 2, done: 2},
  OccupationEntryWithIncome: {step: 3, done: 3},
  ForeignBirthLocation: {step: 3, done: 3},
  AddressEntry: {step: 3, done: 4},
  AddressCompletion: {step: 4, done: 4},
  GeolocationPrompt: {step: 4, done: 4},
};

/** Returns the step that the header shows, and the total. */
export const getStep = (screenName: string) => ({
  step: signupProgress[screenName]?.step ?? 0,
  total: STEP_COUNT,
});

/** Returns how many steps the progress bar shows as done, and the total. */
export const getSignupStateProgress = (screenName: string) => ({
  steps: signupProgress[screenName]?.done ?? 0,
  total: STEP_COUNT,
});
