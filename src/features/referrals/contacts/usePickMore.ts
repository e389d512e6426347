import {useEffect, useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import {reportError} from '#/core/reportError';
import {canPickMore, pickMoreContacts, picksOneByOne} from '#/platform/contacts';
import {getDeviceContacts, setLastDeviceContactsFetch} from '../actions';

/**
 * Returns a function that lets the user add contacts to the list, or undefined if the app can already read
 * all contacts.
 */
export function usePickMore(): (() => void) | undefined {
  const [canPick, setCanPick] = useState(picksOneByOne);
  const isPicking = useRef(false);
  const dispatch = useDispatch();
  useEffect(() => {
    canPickMore().then(setCanPick, reportError);
  }, []);

  async function pick() {
    if (await pickMoreContacts()) {
      // Read the contacts again immediately, because the last read didn't include those that were just
      // picked.
      dispatch(setLastDeviceContactsFetch(null));
      dispatch(getDeviceContacts({firstContactsFetch: false}));
    }
  }

  function pickOnce() {
    if (!isPicking.current) {
      isPicking.current = true;
      pick()
        .catch(reportError)
        .finally(() => {
          isPicking.current = false;
        });
    }
  }

  return canPick ? pickOnce : undefined;
}
