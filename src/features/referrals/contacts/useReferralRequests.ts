import type {Action} from '@reduxjs/toolkit';
import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {useOnFocus} from '#/components/screens/useOnFocus';
import type {RootState} from '#/core/state';
import {getDeviceContacts} from '../actions';

export type ReferralRequests = ReturnType<typeof useReferralRequests>;

/** Refetches the contacts and the content above them whenever the screen gets the focus. */
export function useReferralRequests(requests: (() => Action)[]) {
  const error = useSelector(({referral}: RootState) => referral.error);
  const [hasFailed, setHasFailed] = useState(false);
  const [isRequesting, setIsRequesting] = useState(false);
  const dispatch = useDispatch();
  const request = () => {
    setIsRequesting(true);
    for (const create of requests) {
      dispatch(create());
    }
    dispatch(getDeviceContacts({firstContactsFetch: false}));
  };
  useOnFocus(request);
  // Remember the failure, because the error is cleared as soon as a toast has shown it.
  useEffect(() => {
    if (error) {
      setHasFailed(true);
      setIsRequesting(false);
    }
  }, [error]);
  return {hasFailed, isRequesting, request};
}
