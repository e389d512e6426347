import type {ActionCreatorWithPayload} from '@reduxjs/toolkit';
import {useEffect} from 'react';
import {useDispatch} from 'react-redux';

/** Empties what was typed on this screen when it closes: a PIN or a number that nobody else may see. */
export function useForgottenInput(set: ActionCreatorWithPayload<string>) {
  const dispatch = useDispatch();
  useEffect(
    () => () => {
      dispatch(set(''));
    },
    [dispatch, set],
  );
}
