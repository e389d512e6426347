import {type ReactNode, useCallback, useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useFailure} from '#/core/useIsFetching';
import {getProgramme} from '../actions';
import {getHasProgramme, getHasReferralsV2} from '../selectors';

/**
 * Renders the children once the referral programme has loaded. Refetches it when the screen opens, because a friend
 * may have earned the user a reward since.
 */
export function ProgrammeLoader({children}: {children: ReactNode}) {
  const isMissing = !useSelector(getHasProgramme);
  const hasReferralsV2 = useSelector(getHasReferralsV2);
  const failure = useFailure(hasReferralsV2 ? 'programmeV2' : 'programme');
  const dispatch = useDispatch();
  const load = useCallback(() => {
    dispatch(getProgramme(hasReferralsV2));
  }, [dispatch, hasReferralsV2]);
  useEffect(load, [load]);

  return isMissing ? (
    <PlaceholderScreen failure={failure} heights={[96, 64, 64, 64]} onRetry={load} />
  ) : (
    children
  );
}
