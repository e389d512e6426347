import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {emitAnalyticEventAction} from '#/core/analytics';
import {storeReference} from '#/core/storeReference';
import {getReferralsV2ProgramInfo} from '#/features/referrals/actions';
import {getIsReferralsV2Offered} from '#/features/referrals/selectors';
import {getAccountDetails, getUserStatusDetails} from '../actions';

/** Fetches the missing records of the account tab. Returns the function that does so, for a retry. */
export function useAccountRecords() {
  const isReferralsV2Offered = useSelector(getIsReferralsV2Offered);
  const dispatch = useDispatch();

  const fetchMissing = useCallback(() => {
    const {account, referral} = storeReference.getState();
    if (isReferralsV2Offered && !referral.programInfoV2) {
      dispatch(getReferralsV2ProgramInfo());
    }
    if (!account.details) {
      dispatch(getAccountDetails());
    }
    if (!account.statusDetails) {
      dispatch(getUserStatusDetails());
    }
  }, [dispatch, isReferralsV2Offered]);
  useFocusEffect(fetchMissing);
  useOnOpening(() => {
    // The details may be outdated, because the PIN lock screen has preloaded them.
    dispatch(getAccountDetails());
    const params = {VIPPlusEligible: storeReference.getState().vipPlus.container !== null};
    dispatch(emitAnalyticEventAction({name: 'ACCOUNT_TAB', params}));
  });
  return fetchMissing;
}
