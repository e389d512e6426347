import {useEffect, useState} from 'react';
import {translate} from '#/localisation/i18n';
import {announce} from '#/platform/announcement';
import {copyText} from '#/platform/copyText';

const MARK_MS = 3000;

/** Copies texts, and briefly remembers which one was copied last. */
export function useCopiedText(copyToClipboard = copyText) {
  const [copiedText, setCopiedText] = useState<string>();
  useEffect(() => {
    if (copiedText !== undefined) {
      const timer = setTimeout(() => setCopiedText(undefined), MARK_MS);
      return () => clearTimeout(timer);
    }
  }, [copiedText]);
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
