import type {RootState} from '#/core/state';

/** Returns whether an experiment is on for a user with these variants. Usually, there is only one variant. */
type IsOn = (arms: string[]) => boolean;

const firstIs =
  (name: string): IsOn =>
  ([arm]) =>
    arm === name;

const anyIs =
  (name: string): IsOn =>
  arms =>
    arms.includes(name);

/** Finds the word anywhere in the variant's name: "on_v2" counts as "on", but "control" doesn't. */
const firstHasWord =
  (word: string): IsOn =>
  ([arm = '']) =>
    arm.split(/[^a-z]+/i).includes(word);

/** The experiments that turn a feature on or off. */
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

/** The experiments with more variants than on and off. */
type Choice = 'identity_verification_provider' | 'marketplace_as_low_as';

const getArms = ({bootstrap}: RootState, key: keyof typeof switches | Choice): string[] =>
  (bootstrap.payload?.experiments ?? [])
    .filter(experiment => experiment.key === key)
    .map(({value}) => value ?? '');

export const isExperimentOn = (state: RootState, key: keyof typeof switches): boolean =>
  switches[key](getArms(state, key));

/** Returns the user's variant, or "control" if the user isn't part of the experiment. */
export const experimentTreatment = (state: RootState, key: Choice): string =>
  getArms(state, key)[0] || 'control';
