import {useDispatch, useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {changePhysicalCardPin, setNewPin} from '../actions';
import {CardPinForm} from '../physical-card/CardPinForm';
import {useClearInputOnClose} from '../useClearInputOnClose';
import {useIsBusyWith} from '../useIsBusyWith';

/** Changes the PIN of the physical card. */
export function CardPinEntryScreen() {
  const newPin = useSelector(({useEverywhere}: RootState) => useEverywhere.newPin);
  const isLoading = useIsBusyWith(changePhysicalCardPin);
  const dispatch = useDispatch();
  useClearInputOnClose(setNewPin);
  return (
    <CardPinForm
      isLoading={isLoading}
      onChange={pin => dispatch(setNewPin(pin))}
      onSubmit={() => dispatch(changePhysicalCardPin())}
      pin={newPin}
    />
  );
}
