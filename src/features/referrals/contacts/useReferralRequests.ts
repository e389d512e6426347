import type {Action} from '@reduxjs/toolkit';
import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {useOnFocus} from '#/components/screens/useOnFocus';
import type {RootState} from '#/core/state';
import {getDeviceContacts} from '../actions';

export type ReferralRequests = ReturnType<typeof useReferralRequests>;

/** Updates the contacts and the content above them whenever the person comes to the screen. */
export function useReferralRequests(requests: (() => Action)[]) {
  const error = useSelector(({referral}: RootState) => referral.error);
  const [hasFailed, setHasFailed] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const dispatch = useDispatch();
  const request = () => {
    setIsAsking(true);
    for (const create of requests) {
      dispatch(create());
    }
    dispatch(getDeviceContacts({firstContactsFetch: false}));
  };
  useOnFocus(request);
  // The error is cleared as soon as it has been shown.
  useEffect(() => {
    if (error) {
      setHasFailed(true);
      setIsAsking(false);
    }
  }, [error]);
  return {hasFailed, isAsking, request};
}
