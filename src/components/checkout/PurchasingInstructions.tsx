import {FoldingCard} from '#/components/cards/FoldingCard';
import {translate} from '#/localisation/i18n';

export function PurchasingInstructions({balance}: {balance: string}) {
  return (
    <FoldingCard
      explanation={translate('in_store_description_details')}
      icon="wallet"
      text={`${balance} ${translate('in_store_purchasing_power')}`}
    />
  );
}
