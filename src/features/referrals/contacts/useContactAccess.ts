import {useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {useOnFocus} from '#/components/screens/useOnFocus';
import {navigateBack} from '#/core/navigation';
import {reportError} from '#/core/reportError';
import {requestContactsPermission} from '#/platform/contacts';
import {clearErrorMessage} from '../actions';
import {getCanSkipAccess} from '../selectors';

export interface ContactAccessSteps {
  /** Opens the list of contacts, if no access has to be requested. */
  openList: () => void;
  /** Reads the contacts for the first time, and then opens their list. */
  readContacts: () => void;
}

/**
 * Requests access to the contacts as soon as the page opens. If the user returns to the page, it closes
 * itself.
 */
export function useContactAccess({openList, readContacts}: ContactAccessSteps) {
  const [isGranted, setIsGranted] = useState<boolean>();
  const canSkipAccess = useSelector(getCanSkipAccess);
  const dispatch = useDispatch();
  const isRequesting = useRef(false);
  const wasShown = useRef(false);

  async function request() {
    const isAllowed = await requestContactsPermission();
    if (isAllowed) {
      readContacts();
    }
    setIsGranted(isAllowed);
  }

  function requestAccess() {
    dispatch(clearErrorMessage());
    if (canSkipAccess) {
      openList();
    } else if (!isRequesting.current) {
      isRequesting.current = true;
      request()
        .catch(reportError)
        .finally(() => {
          isRequesting.current = false;
        });
    }
  }

  useOnFocus(() => {
    if (wasShown.current) {
      navigateBack();
    } else {
      wasShown.current = true;
      requestAccess();
    }
  });

  return {isGranted, requestAccess};
}
