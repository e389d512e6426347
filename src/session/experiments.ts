import type {RootState} from '#/core/state';

/** Tells by a person's arms in an experiment whether it is on. There is seldom more than one. */
type IsOn = (arms: string[]) => boolean;

const firstIs =
  (name: string): IsOn =>
  ([arm]) =>
    arm === name;

const anyIs =
  (name: string): IsOn =>
  arms =>
    arms.includes(name);

/** The word may have others beside it: "on_v2" is on, "control" is not. */
const firstHasWord =
  (word: string): IsOn =>
  ([arm = '']) =>
    arm.split(/[^a-z]+/i).includes(word);

/** The experiments that switch something on. */
const switches = {
  bill_pay_hub: anyIs('on'),
  debt_refinancing_confirmation_screen: firstIs('true'),
  enable_push_provisioning: firstIs('true'),
  homescreen_referrals: firstIs('on'),
  marketplace: firstHasWord('on'),
  ott_tap_to_pay: firstIs('on'),
  show_ott_cards_as_pink_xp: anyIs('on'),
  skip_address_entry_screen: firstIs('true'),
  use_everywhere_statement_details: firstIs('true'),
  wallet_tab: firstIs('true'),
  webview_data_scraping: firstHasWord('true'),
};

/** The experiments that choose between things, each with an arm of its own. */
type Choice = 'identity_verification_provider' | 'marketplace_as_low_as';

const armsOf = ({bootstrap}: RootState, key: keyof typeof switches | Choice): string[] =>
  (bootstrap.payload?.experiments ?? [])
    .filter(experiment => experiment.key === key)
    .map(({value}) => value ?? '');

export const isExperimentOn = (state: RootState, key: keyof typeof switches): boolean =>
  switches[key](armsOf(state, key));

/** The arm that a person is in: "control" when the experiment doesn't include them. */
export const experimentTreatment = (state: RootState, key: Choice): string =>
  armsOf(state, key)[0] || 'control';
