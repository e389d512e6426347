const MAX_LENGTH = 254;
const MAX_LOCAL_PART_LENGTH = 64;

const LOCAL_PART = /^[\w!#$%&'*+/=?^`{|}~-]+(\.[\w!#$%&'*+/=?^`{|}~-]+)*$/;
const LABEL = /^[a-z\d]([a-z\d-]{0,61}[a-z\d])?$/i;
const LAST_LABEL = /^[a-z].+$/i;

/** Returns whether a text has the form of an e-mail address. The address may not exist. */
export function isEmailAddress(text: string): boolean {
  const [localPart = '', domain = '', ...rest] = text.split('@');
  const labels = domain.split('.');
  return (
    text.length <= MAX_LENGTH &&
    rest.length === 0 &&
    localPart.length <= MAX_LOCAL_PART_LENGTH &&
    LOCAL_PART.test(localPart) &&
    labels.length > 1 &&
    labels.every(label => LABEL.test(label)) &&
    LAST_LABEL.test(labels.at(-1) ?? '')
  );
}
