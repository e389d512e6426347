import type {ActionCreatorWithPayload} from '@reduxjs/toolkit';
import {useEffect} from 'react';
import {useDispatch} from 'react-redux';

/** Clears a typed PIN or card number from the store when the screen closes, because it is secret. */
export function useClearInputOnClose(set: ActionCreatorWithPayload<string>) {
  const dispatch = useDispatch();
  useEffect(
    () => () => {
      dispatch(set(''));
    },
    [dispatch, set],
  );
}
