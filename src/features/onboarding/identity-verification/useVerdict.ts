import {useEffect, useEffectEvent, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {getUserVerificationStatus} from '#/session/handover';
import {setUpdateIdVerificationStatus} from './actions';
import {getVerificationActionProps} from './verdicts';

const POLL_MS = 5000;
const POLLS = 12;
export const VERDICT_WAIT_MS = POLLS * POLL_MS;

/**
 * Polls the result of a verification. `isOver` says when to show it, even if there is none yet: it
 * may still come later.
 */
export function useVerdict() {
  const verdict = useSelector(({kyc}: RootState) =>
    getVerificationActionProps(kyc.userVerificationStatus?.verificationStatus),
  );
  const [isOver, setIsOver] = useState(false);
  const dispatch = useDispatch();

  useEffect(() => {
    // Clears the result of an earlier verification.
    dispatch(setUpdateIdVerificationStatus(null));
    dispatch(getUserVerificationStatus());
  }, [dispatch]);

  const poll = useEffectEvent((isLast: boolean) => {
    if (verdict || isLast) {
      setIsOver(true);
    }
    if (!verdict) {
      dispatch(getUserVerificationStatus());
    }
  });
  useEffect(() => {
    let polls = 0;
    const timer = setInterval(() => {
      polls++;
      const isLast = polls === POLLS;
      poll(isLast);
      if (isLast) {
        clearInterval(timer);
      }
    }, POLL_MS);
    return () => clearInterval(timer);
  }, []);

  return {verdict, isOver};
}
