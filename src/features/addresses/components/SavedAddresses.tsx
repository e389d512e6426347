import {Fragment, type ReactNode} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {AddressWithRole} from '#/api/types/address';
import {EmptyState} from '#/components/messages/EmptyState';
import {PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {useFailure} from '#/core/useIsFetching';
import {translate} from '#/localisation/i18n';
import {getAddresses} from '../actions';
import {getAddressState} from '../selectors';

type SavedAddressesProps = {
  renderAddress: (entry: AddressWithRole, isLast: boolean) => ReactNode;
};

/** The user's saved addresses. If none are cached, they are fetched. */
export function SavedAddresses({renderAddress}: SavedAddressesProps) {
  const {addresses} = useSelector(getAddressState);
  const failure = useFailure('addresses');
  const dispatch = useDispatch();

  const load = () => dispatch(getAddresses());
  useOnOpening(() => addresses?.length || load());

  if (addresses?.length) {
    return addresses.map((entry, index) => (
      <Fragment key={entry.address.uuid}>
        {renderAddress(entry, index === addresses.length - 1)}
      </Fragment>
    ));
  }
  if (failure) {
    return <RetryNotice {...failure} onRetry={load} />;
  }
  return addresses ? (
    <EmptyState
      description={translate('address_none_description')}
      title={translate('address_none')}
    />
  ) : (
    <PlaceholderRows heights={[120, 120, 120]} />
  );
}
