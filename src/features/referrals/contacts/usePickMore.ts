import {useEffect, useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import {reportError} from '#/core/reportError';
import {canPickMore, pickMoreContacts, picksOneByOne} from '#/platform/contacts';
import {getDeviceContacts, setLastDeviceContactsFetch} from '../actions';

/**
 * Returns a function that lets the user add contacts to the list. Undefined if the app can already read all
 * contacts.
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
      // Read the contacts even if the last read was a moment ago, because that didn't include the new ones.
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
