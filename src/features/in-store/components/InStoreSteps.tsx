import {CompressedElevatedContainer} from '#/components/cards/CompressedElevatedContainer';
import {translate} from '#/localisation/i18n';

/** How to pay in a shop, from the card to the terminal. */
export function InStoreSteps() {
  return (
    <CompressedElevatedContainer
      firstRowSubtitle={translate('in_store_find_a_store_description')}
      firstRowTitle={translate('in_store_find_a_store')}
      headerString={translate('in_store_create_digital_card')}
      secondRowSubtitle={translate('in_store_add_money_description')}
      secondRowTitle={translate('in_store_add_money')}
      thirdRowSubtitle={translate('in_store_google_wallet_description')}
      thirdRowTitle={translate('in_store_google_wallet')}
    />
  );
}
