import {useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RootState} from '#/core/state';
import {useInterval} from '#/core/useInterval';
import {getUserVerificationStatus} from '#/session/featureActions';
import {setUpdateIdVerificationStatus} from './actions';
import {getVerificationActionProps} from './verdicts';

const POLL_MS = 5000;
const POLLS = 12;
export const VERDICT_WAIT_MS = POLLS * POLL_MS;

/**
 * Polls the result of a verification. `isWaitOver` becomes true once there is a result, or after a minute
 * without one. The response to the last request may still arrive after that.
 */
export function useVerdict() {
  const verdict = useSelector(({kyc}: RootState) =>
    getVerificationActionProps(kyc.userVerificationStatus?.verificationStatus),
  );
  const polls = useRef(0);
  const [isWaitOver, setIsWaitOver] = useState(false);
  const dispatch = useDispatch();

  useOnOpening(() => {
    // Clears the result of an earlier verification.
    dispatch(setUpdateIdVerificationStatus(null));
    dispatch(getUserVerificationStatus());
  });

  useInterval(!isWaitOver, POLL_MS, () => {
    polls.current++;
    if (verdict || polls.current === POLLS) {
      setIsWaitOver(true);
    }
    if (!verdict) {
      dispatch(getUserVerificationStatus());
    }
  });

  return {verdict, isWaitOver};
}
