import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {Action} from 'redux';
import type {RootState} from '#/core/state';
import {getDeviceContacts} from '../actions';

export type ReferralRequests = ReturnType<typeof useReferralRequests>;

/**
 * Brings the contacts and what stands over them up to date whenever the person comes to the screen.
 * Give it the same list of requests each time.
 */
export function useReferralRequests(requests: (() => Action)[]) {
  const error = useSelector(({referral}: RootState) => referral.error);
  const [hasFailed, setHasFailed] = useState(false);
  const dispatch = useDispatch();
  const request = useCallback(() => {
    setHasFailed(false);
    for (const create of requests) {
      dispatch(create());
    }
    dispatch(getDeviceContacts({firstContactsFetch: false}));
  }, [dispatch, requests]);
  useFocusEffect(request);
  // The error itself is gone as soon as the person was told.
  useEffect(() => {
    if (error) {
      setHasFailed(true);
    }
  }, [error]);
  return {hasFailed, request};
}
