import {useDispatch} from 'react-redux';
import {useCopiedText} from '#/components/text/useCopiedText';
import {emitAnalyticEventAction} from '#/core/analytics';

const EVENTS = {clabe: 'REPAYMENT_COPY_CLABE', amount: 'REPAYMENT_COPY_AMOUNT'} as const;

/** Copies a detail of a bank transfer, such as the CLABE, and returns the text that was copied last. */
export function useCopiedDetail({isReported = true} = {}) {
  const {copiedText, copy} = useCopiedText(false);
  const dispatch = useDispatch();
  return {
    copiedText,
    copy(detail: keyof typeof EVENTS, text: string) {
      if (isReported) {
        dispatch(emitAnalyticEventAction({name: EVENTS[detail]}));
      }
      copy(text);
    },
  };
}

export type CopiedDetail = ReturnType<typeof useCopiedDetail>;
