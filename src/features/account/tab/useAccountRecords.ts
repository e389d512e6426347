import {useDispatch} from 'react-redux';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {emitAnalyticEventAction} from '#/core/analytics';
import {storeReference} from '#/core/storeReference';
import {getReferralsV2ProgramInfo} from '#/features/referrals/actions';
import {getIsReferralsV2Offered} from '#/features/referrals/selectors';
import {getAccountDetails, getUserStatusDetails} from '../actions';

/** Fetches the records of the account tab when it opens. Returns the function that does so, for a retry. */
export function useAccountRecords() {
  const dispatch = useDispatch();

  function fetchRecords() {
    const state = storeReference.getState();
    if (getIsReferralsV2Offered(state) && !state.referral.programInfoV2) {
      dispatch(getReferralsV2ProgramInfo());
    }
    // Fetch the details even if they are cached, because they may be outdated.
    dispatch(getAccountDetails());
    if (!state.account.statusDetails) {
      dispatch(getUserStatusDetails());
    }
  }

  useOnOpening(() => {
    fetchRecords();
    const params = {VIPPlusEligible: storeReference.getState().vipPlus.container !== null};
    dispatch(emitAnalyticEventAction({name: 'ACCOUNT_TAB', params}));
  });
  return fetchRecords;
}
