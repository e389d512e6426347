import {useDispatch} from 'react-redux';
import {type KeptRecord, touched} from '#/core/upToDate';
import {useStaysOld} from '#/core/useIsOld';
import {translate} from '#/localisation/i18n';
import {RetryNotice} from './RetryNotice';

/** Says that what stands below may have changed, for as long as it can't be fetched. */
export function OldNotice({records}: {records: KeptRecord[]}) {
  const isShown = useStaysOld(...records);
  const dispatch = useDispatch();
  return isShown ? (
    <RetryNotice
      isLoading={false}
      message={translate('up_to_date_old')}
      onRetry={() => dispatch(touched(records))}
    />
  ) : null;
}
