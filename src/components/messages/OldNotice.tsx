import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import {type KeptRecord, touched} from '#/core/upToDate';
import {useIsOld} from '#/core/useIsOld';
import {translate} from '#/localisation/i18n';
import {RetryNotice} from './RetryNotice';

/** A record is usually fetched again faster than this, and then nothing flashes. */
const PATIENCE_MS = 1500;

type OldNoticeProps = {
  records: KeptRecord[];
  /** Nobody can tell yet whether something was done that changes them. */
  isInDoubt?: boolean;
};

/** Says that what stands below may have changed, for as long as it can't be fetched. */
export function OldNotice({records, isInDoubt = false}: OldNoticeProps) {
  const isOld = useIsOld(...records) || isInDoubt;
  const [isShown, setIsShown] = useState(false);
  const dispatch = useDispatch();

  useEffect(() => {
    if (isOld) {
      const timer = setTimeout(() => setIsShown(true), PATIENCE_MS);
      return () => clearTimeout(timer);
    }
    setIsShown(false);
  }, [isOld]);

  return isShown ? (
    <RetryNotice
      isLoading={false}
      message={translate('up_to_date_old')}
      onRetry={() => dispatch(touched(records))}
    />
  ) : null;
}
