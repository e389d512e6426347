import {useFocusEffect} from '@react-navigation/native';
import {type ReactNode, useCallback, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {clearErrorMessage, getProgramme} from '../actions';
import {getHasProgramme, getHasReferralsV2} from '../selectors';

/** Fetches the referral programme if necessary, and renders the children once it has loaded. */
export function ProgrammeLoader({children}: {children: ReactNode}) {
  const isMissing = !useSelector(getHasProgramme);
  const isLoading = useSelector(({referral}: RootState) => referral.isAwaitingNetworkRequest);
  const error = useSelector(({referral}: RootState) => referral.error);
  const hasReferralsV2 = useSelector(getHasReferralsV2);
  const [hasRequested, setHasRequested] = useState(false);
  const dispatch = useDispatch();
  const load = useCallback(() => {
    dispatch(clearErrorMessage());
    dispatch(getProgramme(hasReferralsV2));
    setHasRequested(true);
  }, [dispatch, hasReferralsV2]);
  useFocusEffect(
    useCallback(() => {
      if (isMissing) {
        load();
        // Clear the error on leaving, because the next screen makes its own requests.
        return () => {
          dispatch(clearErrorMessage());
        };
      }
    }, [dispatch, isMissing, load]),
  );

  if (!isMissing) {
    return children;
  }
  return (
    <PlaceholderScreen
      failure={hasRequested && !isLoading && (error || translate('generic_error'))}
      heights={[96, 64, 64, 64]}
      onRetry={load}
    />
  );
}
