import {useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {navigateBack} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import {type ContactsPermission, requestContactsPermission} from '#/platform/contacts';
import {openAppSettings} from '#/platform/openAppSettings';
import {clearErrorMessage} from '../actions';
import {getHasContacts} from '../selectors';

export interface ContactAccessSteps {
  /** Opens the list of contacts that are there already. */
  openList: () => void;
  /** Starts the first read, which opens the list. */
  readContacts: () => void;
}

/** For a page that asks for the contacts: it asks at once, and is skipped on the way back. */
export function useContactAccess({openList, readContacts}: ContactAccessSteps) {
  const [permission, setPermission] = useState<ContactsPermission>();
  const hasContacts = useSelector(getHasContacts);
  const dispatch = useDispatch();
  const isAsking = useRef(false);
  const wasShown = useRef(false);

  async function request() {
    const answer = await requestContactsPermission();
    if (answer === 'granted') {
      readContacts();
    } else if (answer === 'blocked' && permission === 'blocked') {
      // The system doesn't ask any more, so the button would do nothing.
      openAppSettings().catch(reportError);
    }
    setPermission(answer);
  }

  function ask() {
    dispatch(clearErrorMessage());
    if (hasContacts) {
      openList();
    } else if (!isAsking.current) {
      isAsking.current = true;
      request()
        .catch(reportError)
        .finally(() => {
          isAsking.current = false;
        });
    }
  }

  useOnFocus(() => {
    if (wasShown.current) {
      navigateBack();
    } else {
      wasShown.current = true;
      ask();
    }
  });

  return {permission, ask};
}
