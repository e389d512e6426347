import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {UseEverywhereCard} from '#/api/types/useEverywhere';
import {OutlinedButton} from '#/components/buttons/OutlinedButton';
import {GoogleWallet} from '#/components/virtual-card/GoogleWallet';
import {type EmitEvent, openWallet} from '#/components/virtual-card/openWallet';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {getCanAddToWallet} from '#/features/in-store/ott/selectors';
import {translate} from '#/localisation/i18n';
import {tokenizeCard} from '../actions';
import {useIsBusyWith} from '../useIsBusyWith';

/** Adds the virtual card to the phone's wallet, or opens the wallet if it is already there. */
export function WalletControl({virtualCard}: {virtualCard: UseEverywhereCard}) {
  const isTokenized = useSelector(({useEverywhere}: RootState) => useEverywhere.isTokenized);
  const isAdding = useIsBusyWith(tokenizeCard);
  const canAddToWallet = useSelector(getCanAddToWallet);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const dispatch = useDispatch();
  const emitEvent: EmitEvent = event => dispatch(emitAnalyticEventAction(event));

  if (canAddToWallet && isTokenized) {
    return (
      <OutlinedButton
        icon="wallet"
        onPress={() => openWallet(emitEvent)}
        text={translate('use_in_google_wallet')}
      />
    );
  }
  const addToWallet = () => {
    emitEvent({name: 'OPEN_GOOGLE_WALLET_MODAL'});
    if (canAddToWallet) {
      dispatch(tokenizeCard(virtualCard.key));
    } else {
      setIsSheetOpen(true);
    }
  };
  return (
    <>
      <OutlinedButton
        disabled={isAdding}
        icon="wallet"
        loading={isAdding}
        onPress={addToWallet}
        text={translate('add_to_google_wallet')}
      />
      <GoogleWallet
        emitEventAnalytics={emitEvent}
        hasCard={virtualCard.isTokenized}
        setShowModal={setIsSheetOpen}
        showModal={isSheetOpen}
      />
    </>
  );
}
