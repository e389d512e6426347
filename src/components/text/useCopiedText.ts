import {useEffect, useState} from 'react';
import {translate} from '#/localisation/i18n';
import {announce} from '#/platform/announcement';
import {copyText} from '#/platform/copyText';

const BRIEF_MS = 3000;

/**
 * Returns a function that copies a text, and the text that was copied last. That text is cleared after 3 s,
 * unless `isBrief` is false.
 */
export function useCopiedText(isBrief = true) {
  const [copiedText, setCopiedText] = useState<string>();
  useEffect(() => {
    if (isBrief && copiedText !== undefined) {
      const timer = setTimeout(() => setCopiedText(undefined), BRIEF_MS);
      return () => clearTimeout(timer);
    }
  }, [copiedText, isBrief]);
  const copy = (text: string) => {
    copyText(text).then(
      () => {
        announce(translate('ott_copy_to_clipboard'));
        setCopiedText(text);
      },
      () => {},
    );
  };
  return {copiedText, copy};
}
