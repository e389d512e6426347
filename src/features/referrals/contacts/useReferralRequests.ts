import {useFocusEffect} from '@react-navigation/native';
import type {Action} from '@reduxjs/toolkit';
import {useCallback, useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {getDeviceContacts} from '../actions';

export type ReferralRequests = ReturnType<typeof useReferralRequests>;

/**
 * Updates the contacts and the content above them whenever the screen comes into focus. Always pass
 * the same array.
 */
export function useReferralRequests(requests: (() => Action)[]) {
  const error = useSelector(({referral}: RootState) => referral.error);
  const [hasFailed, setHasFailed] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const dispatch = useDispatch();
  const request = useCallback(() => {
    setIsAsking(true);
    for (const create of requests) {
      dispatch(create());
    }
    dispatch(getDeviceContacts({firstContactsFetch: false}));
  }, [dispatch, requests]);
  useFocusEffect(request);
  // The error is cleared as soon as it has been shown.
  useEffect(() => {
    if (error) {
      setHasFailed(true);
      setIsAsking(false);
    }
  }, [error]);
  return {hasFailed, isAsking, request};
}
