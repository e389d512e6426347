import {settings} from '#/platform/settings';

/** Common misspellings of "gmail", "yahoo" and "hotmail". */
const MISSPELT_PROVIDERS = new Set([
  'gmial',
  'gnail',
  'gmaill',
  'gnial',
  'yaho',
  'yaoo',
  'yahooo',
  'yhaoo',
  'hotmai',
  'hotmiall',
  'hotmaill',
  'hotmall',
]);
const MISSPELT_ENDINGS = new Set(['cm', 'nt']);
/** A domain that starts with two of these labels is misspelt, such as "gmail.co". */
const INCOMPATIBLE_LABELS = new Set(['hotmail', 'yahoo', 'gmail', 'co']);

const getFirstTwoLabels = (domain: string) => domain.split('.').slice(0, 2);

/** Returns Tavu's own domain, where no user has a mailbox. */
const getOwnDomain = () => settings.supportEmailAddress.replace(/^.*@/, '');

/**
 * Returns whether the domain of a valid e-mail address seems to be spelt correctly. Users often mistype the
 * large providers, and would then never receive our messages.
 */
export function validateEmailSpelling(emailAddress: string): boolean {
  const [name = '', ending = ''] = getFirstTwoLabels(emailAddress.split('@')[1] ?? '');
  return !(
    MISSPELT_PROVIDERS.has(name) ||
    MISSPELT_ENDINGS.has(ending) ||
    `${name}.${ending}` === getFirstTwoLabels(getOwnDomain()).join('.') ||
    (INCOMPATIBLE_LABELS.has(name) && INCOMPATIBLE_LABELS.has(ending))
  );
}
