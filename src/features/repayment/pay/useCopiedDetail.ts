import {useState} from 'react';
import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {announce} from '#/platform/announcement';
import {copyText} from '#/platform/copyText';

const EVENTS = {clabe: 'REPAYMENT_COPY_CLABE', amount: 'REPAYMENT_COPY_AMOUNT'} as const;

/** Copies the details of a transfer, and says what is on the clipboard. */
export function useCopiedDetail({isReported = true} = {}) {
  const [copiedText, setCopiedText] = useState<string>();
  const dispatch = useDispatch();
  return {
    copiedText,
    copy(detail: keyof typeof EVENTS, text: string) {
      if (isReported) {
        dispatch(emitAnalyticEventAction({name: EVENTS[detail]}));
      }
      copyText(text).then(
        () => {
          announce(translate('ott_copy_to_clipboard'));
          setCopiedText(text);
        },
        () => {},
      );
    },
  };
}

export type CopiedDetail = ReturnType<typeof useCopiedDetail>;
