import {useDispatch} from 'react-redux';
import {TextButton} from '#/components/buttons/TextButton';
import {reportError} from '#/core/reportError';
import {translate} from '#/localisation/i18n';
import {requestContactsPermission} from '#/platform/contacts';
import {getDeviceContacts, setLastDeviceContactsFetch} from '../actions';

/** Adds a contact to the list where they are picked one by one. */
export function PickAnother() {
  const dispatch = useDispatch();

  async function pick() {
    if ((await requestContactsPermission()) === 'granted') {
      // However short ago the last read was, it lacks this contact.
      dispatch(setLastDeviceContactsFetch(null));
      dispatch(getDeviceContacts({firstContactsFetch: false}));
    }
  }

  return (
    <TextButton
      onPress={() => pick().catch(reportError)}
      text={translate('contact_pick_another')}
    />
  );
}
