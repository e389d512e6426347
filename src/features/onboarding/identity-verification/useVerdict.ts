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
 * Polls the result of an identity verification for a minute. `isWaitOver` becomes true after that, or once
 * there is a result. The last response may still bring a result later.
 */
export function useVerdict() {
  const verdict = useSelector(({kyc}: RootState) =>
    getVerificationActionProps(kyc.userVerificationStatus?.verificationStatus),
  );
  const polls = useRef(0);
  const [isWaitOver, setIsWaitOver] = useState(false);
  const dispatch = useDispatch();

  useOnOpening(() => {
    // Clear the result of an earlier verification.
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
