import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {storeReference} from '#/core/storeReference';
import {getReferralsV2ProgramInfo} from '#/features/referrals/actions';
import {getIsReferralsV2Offered} from '#/features/referrals/selectors';
import {type AccountRecord, getAccountDetails, getUserStatusDetails} from '../actions';

/**
 * Fetches the records of the account tab. They are refetched on each new day, and after a purchase or a
 * payment has changed the credit. Otherwise, only missing or failed records are fetched.
 */
export function useAccountRecords() {
  const isReferralsV2Offered = useSelector(getIsReferralsV2Offered);
  const creditBalance = useSelector(({bootstrap}: RootState) => bootstrap.payload?.creditBalance);
  const day = useSelector(({bootstrap}: RootState) => bootstrap.day);
  const lastVisit = useRef<{creditBalance: typeof creditBalance; day: string}>(null);
  const dispatch = useDispatch();

  useFocusEffect(
    useCallback(() => {
      const {account, referral, vipPlus} = storeReference.getState();
      const isFirstVisit = !lastVisit.current;
      const isStale =
        lastVisit.current?.creditBalance !== creditBalance || lastVisit.current?.day !== day;
      lastVisit.current = {creditBalance, day};
      const shouldFetch = (record: AccountRecord) =>
        isStale || !account[record] || account.errorMessages[record];

      if (isReferralsV2Offered && !referral.programInfoV2) {
        dispatch(getReferralsV2ProgramInfo());
      }
      if (shouldFetch('details')) {
        dispatch(getAccountDetails());
      }
      if (shouldFetch('statusDetails')) {
        dispatch(getUserStatusDetails());
      }
      if (isFirstVisit) {
        const params = {VIPPlusEligible: vipPlus.container !== null};
        dispatch(emitAnalyticEventAction({name: 'ACCOUNT_TAB', params}));
      }
    }, [creditBalance, day, dispatch, isReferralsV2Offered]),
  );
}
