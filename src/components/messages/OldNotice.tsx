import {useDispatch} from 'react-redux';
import {type KeptRecord, outdated} from '#/core/upToDate';
import {useIsOld} from '#/core/useIsOld';
import {useLasts} from '#/core/useLasts';
import {translate} from '#/localisation/i18n';
import {RetryNotice} from './RetryNotice';

/** On a slow line each change would push the screen down for a moment. */
const SLOW_REFRESH_MS = 4000;

interface OldNoticeProps {
  records: KeptRecord[];
  /** A change to them may still be on its way. */
  isInDoubt?: boolean;
}

/** Says that what stands below may have changed, for as long as nobody can tell. */
export function OldNotice({records, isInDoubt = false}: OldNoticeProps) {
  const isOld = useIsOld(...records);
  const isShown = useLasts(isOld || isInDoubt, SLOW_REFRESH_MS);
  const dispatch = useDispatch();
  return isShown ? (
    <RetryNotice
      message={translate('up_to_date_old')}
      // What is in doubt is looked for whenever the bootstrap was fetched.
      onRetry={() => dispatch(outdated(isInDoubt ? [...records, 'bootstrap'] : records))}
    />
  ) : null;
}
