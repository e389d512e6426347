import {settings} from '#/platform/settings';
import {isEmailAddress} from './isEmailAddress';

/** Common misspellings, and the providers that users mean by them. */
const MISSPELT_PROVIDERS = new Map([
  ['gmial', 'gmail'],
  ['gnail', 'gmail'],
  ['gmaill', 'gmail'],
  ['gnial', 'gmail'],
  ['yaho', 'yahoo'],
  ['yaoo', 'yahoo'],
  ['yahooo', 'yahoo'],
  ['yhaoo', 'yahoo'],
  ['hotmai', 'hotmail'],
  ['hotmiall', 'hotmail'],
  ['hotmaill', 'hotmail'],
  ['hotmall', 'hotmail'],
]);
const MISSPELT_ENDINGS = new Map([
  ['cm', 'com'],
  ['nt', 'net'],
]);
const PROVIDERS_AND_CO = new Set(['hotmail', 'yahoo', 'gmail', 'co']);

const firstLabels = (domain: string) => domain.split('.').slice(0, 2);

/** Tavu's own domain, where no customer has a mailbox. */
const getOwnDomain = () => settings.supportEmailAddress.replace(/^.*@/, '');

/**
 * Whether the domain of a valid e-mail address seems to be spelt correctly. Users often mistype the
 * large providers, and would then never receive our messages.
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

/** The probable correction of a misspelt address, or null if there is none. */
export function suggestEmailAddress(emailAddress: string): string | null {
  const [localPart = '', domain = ''] = emailAddress.split('@');
  const [name = '', ending = '', ...rest] = domain.split('.');
  const provider = MISSPELT_PROVIDERS.get(name) ?? name;
  const isCutShort = PROVIDERS_AND_CO.has(provider) && ending === 'co' && rest.length === 0;
  const intendedEnding = isCutShort ? 'com' : (MISSPELT_ENDINGS.get(ending) ?? ending);
  const suggestion = `${localPart}@${[provider, intendedEnding, ...rest].join('.')}`;
  const isBetter = suggestion !== emailAddress && isEmailAddress(suggestion);
  return isBetter && validateEmailSpelling(suggestion) ? suggestion : null;
}
