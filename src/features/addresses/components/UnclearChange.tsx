import {Text} from 'react-native';
import {useSelector} from 'react-redux';
import type {AddressMX} from '#/api/types/address';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {isInDoubt} from '#/credit/under-way/isInDoubt';
import {translate} from '#/localisation/i18n';
import {ADDRESS_CHANGE} from '../selectors';

/** Says why nothing can be done with an address at the moment. */
export function UnclearChange({address: {uuid}}: {address: AddressMX}) {
  const isUnclear = useSelector((state: RootState) => isInDoubt(state, ADDRESS_CHANGE, uuid));
  return isUnclear ? (
    <Text style={textStyles.caption}>{translate('address_change_unclear')}</Text>
  ) : null;
}
