/** In how many steps people sign up. */
const STEP_COUNT = 4;

interface Progress {
  /** The one that the header names. */
  step: number;
  /** How many the bar below it shows as done. */
  done: number;
}

/** How far the sign-up is on each of its screens. */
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

/** The step that the header names, out of the total. */
export const getStep = (screenName: string) => ({
  step: signupProgress[screenName]?.step ?? 0,
  total: STEP_COUNT,
});

/** The steps that are done on a screen, out of the total. */
export const getSignupStateProgress = (screenName: string) => ({
  steps: signupProgress[screenName]?.done ?? 0,
  total: STEP_COUNT,
});
