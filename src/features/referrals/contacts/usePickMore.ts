import {useEffect, useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import {reportError} from '#/core/reportError';
import {canPickMore, pickMoreContacts, picksOneByOne} from '#/platform/contacts';
import {getDeviceContacts, setLastDeviceContactsFetch} from '../actions';

/** Adds contacts to the list. Undefined where the app may read all of them already. */
export function usePickMore(): (() => void) | undefined {
  const [canPick, setCanPick] = useState(picksOneByOne);
  const isPicking = useRef(false);
  const dispatch = useDispatch();
  useEffect(() => {
    canPickMore().then(setCanPick, reportError);
  }, []);

  async function pick() {
    if (await pickMoreContacts()) {
      // However short ago the last read was, it lacks these contacts.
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
