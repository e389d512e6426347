import type {RootState} from '#/core/state';

/** Returns whether an experiment is on for a user with these variants. Usually, there is only one variant. */
type ExperimentRule = (variants: string[]) => boolean;

const isFirstVariant =
  (name: string): ExperimentRule =>
  ([variant]) =>
    variant === name;

const hasVariant =
  (name: string): ExperimentRule =>
  variants =>
    variants.includes(name);

/**
 * Checks whether the variant's name contains this whole word: "on_v2" contains "on", but "control" doesn't.
 */
const firstVariantHasWord =
  (word: string): ExperimentRule =>
  ([variant = '']) =>
    variant.split(/[^a-z]+/i).includes(word);

/** The experiments that turn a feature on or off. */
const onOffExperiments = {
  bill_pay_hub: hasVariant('on'),
  debt_refinancing_confirmation_screen: isFirstVariant('true'),
  enable_push_provisioning: isFirstVariant('true'),
  homescreen_referrals: isFirstVariant('on'),
  marketplace: firstVariantHasWord('on'),
  ott_tap_to_pay: isFirstVariant('on'),
  show_ott_cards_as_pink_xp: hasVariant('on'),
  skip_address_entry_screen: isFirstVariant('true'),
  use_everywhere_statement_details: isFirstVariant('true'),
  wallet_tab: isFirstVariant('true'),
  webview_data_scraping: firstVariantHasWord('true'),
};

/** The experiments that choose between several variants of a feature. */
type MultiVariantExperiment = 'identity_verification_provider' | 'marketplace_as_low_as';

const getVariants = (
  {bootstrap}: RootState,
  key: keyof typeof onOffExperiments | MultiVariantExperiment,
): string[] =>
  (bootstrap.payload?.experiments ?? [])
    .filter(experiment => experiment.key === key)
    .map(({value}) => value ?? '');

export const isExperimentOn = (state: RootState, key: keyof typeof onOffExperiments): boolean =>
  onOffExperiments[key](getVariants(state, key));

/** Returns the user's variant, or "control" if the user isn't part of the experiment. */
export const experimentTreatment = (state: RootState, key: MultiVariantExperiment): string =>
  getVariants(state, key)[0] || 'control';
