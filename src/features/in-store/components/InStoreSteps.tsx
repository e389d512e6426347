import {CompressedElevatedContainer} from '#/components/cards/CompressedElevatedContainer';
import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';

/**
 * The steps for paying in a physical shop. On Android they include Google Wallet, the only wallet that
 * accepts the card.
 */
export function InStoreSteps() {
  const isForWallet = devicePlatformIs('android');
  return (
    <CompressedElevatedContainer
      firstRowSubtitle={isForWallet ? translate('in_store_find_a_store_description') : ''}
      firstRowTitle={translate('in_store_find_a_store')}
      headerString={translate('in_store_create_digital_card')}
      secondRowSubtitle={translate('in_store_add_money_description')}
      secondRowTitle={translate('in_store_add_money')}
      thirdRowSubtitle={translate(
        isForWallet ? 'in_store_google_wallet_description' : 'in_store_card_data_description',
      )}
      thirdRowTitle={translate(isForWallet ? 'in_store_google_wallet' : 'in_store_card_data')}
    />
  );
}
