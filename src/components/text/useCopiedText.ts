import {useEffect, useState} from 'react';
import {translate} from '#/localisation/i18n';
import {announce} from '#/platform/announcement';
import {copyText} from '#/platform/copyText';

const MARK_MS = 3000;

/** Copies texts. Returns the last copied one, for 3 s or, if `isBrief` is false, until the next one. */
export function useCopiedText(copyToClipboard = copyText, isBrief = true) {
  const [copiedText, setCopiedText] = useState<string>();
  useEffect(() => {
    if (isBrief && copiedText !== undefined) {
      const timer = setTimeout(() => setCopiedText(undefined), MARK_MS);
      return () => clearTimeout(timer);
    }
  }, [copiedText, isBrief]);
  const copy = (text: string) => {
    copyToClipboard(text).then(
      () => {
        announce(translate('ott_copy_to_clipboard'));
        setCopiedText(text);
      },
      () => {},
    );
  };
  return {copiedText, copy};
}
