import {settings} from '#/platform/settings';

const MISSPELT_PROVIDERS = new Set([
  'gmial',
  'gnail',
  'gmaill',
  'yaho',
  'yaoo',
  'yahooo',
  'yhaoo',
  'gnial',
  'hotmai',
  'hotmiall',
  'hotmaill',
  'hotmall',
]);
const MISSPELT_ENDINGS = new Set(['cm', 'nt']);
const PROVIDERS_AND_CO = new Set(['hotmail', 'yahoo', 'gmail', 'co']);

const firstLabels = (domain: string) => domain.split('.').slice(0, 2);

/** The maker's own domain, at which no customer has a mailbox. */
const getOwnDomain = () => settings.websiteAddress.replace(/^https?:\/\/(www\.)?|[:/].*$/g, '');

/**
 * Whether the domain of a well-formed e-mail address looks as it was meant: people often misspell
 * the large mail providers, and would then never receive our messages.
 */
export function validateEmailSpelling(emailAddress: string): boolean {
  const [name = '', ending = ''] = firstLabels(emailAddress.split('@')[1] ?? '');
  return !(
    MISSPELT_PROVIDERS.has(name) ||
    MISSPELT_ENDINGS.has(ending) ||
    `${name}.${ending}` === firstLabels(getOwnDomain()).join('.') ||
    (PROVIDERS_AND_CO.has(name) && PROVIDERS_AND_CO.has(ending))
  );
}
