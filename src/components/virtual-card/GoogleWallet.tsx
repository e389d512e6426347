import {SmallModalContainer} from '#/components/sheets/SmallModalContainer';
import {translate} from '#/localisation/i18n';
import {WalletIllustration} from '#/svg/illustrations/WalletIllustration';
import {type EmitEvent, openWallet} from './openWallet';

export type GoogleWalletProps = {
  showModal: boolean;
  setShowModal: (isShown: boolean) => void;
  /** Whether the wallet already contains the card. */
  hasCard: boolean;
  /** Called when the user opens the wallet. */
  setClicked?: (isClicked: boolean) => void;
  emitEventAnalytics?: EmitEvent;
  /** The shop and the formatted amount, if the card is for one purchase. */
  merchantName?: string;
  amount?: string;
};

/** A sheet that opens the phone's wallet, where the user adds the card or pays with it. */
export function GoogleWallet({
  showModal,
  setShowModal,
  hasCard,
  setClicked,
  emitEventAnalytics,
  merchantName,
  amount = '',
}: GoogleWalletProps) {
  async function goToWallet() {
    setClicked?.(true);
    if (await openWallet(emitEventAnalytics)) {
      setShowModal(false);
    }
  }
  return (
    <SmallModalContainer
      cancellationLabel={translate('ui_cancel')}
      confirmationLabel={translate(hasCard ? 'use_in_google_wallet' : 'add_to_google_wallet')}
      description={
        merchantName
          ? translate('android_wallet_description_text_merchant', {amount, merchantName})
          : translate('android_wallet_description_text')
      }
      icon={<WalletIllustration height={128} width={160} />}
      isVisible={showModal}
      onCancel={() => setShowModal(false)}
      onConfirm={goToWallet}
    />
  );
}
