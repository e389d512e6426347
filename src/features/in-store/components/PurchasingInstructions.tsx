import {translate} from '#/localisation/i18n';
import {FoldingCard} from './FoldingCard';

export function PurchasingInstructions({balance}: {balance: string}) {
  return (
    <FoldingCard
      explanation={translate('in_store_description_details')}
      icon="wallet"
      text={`${balance} ${translate('in_store_purchasing_power')}`}
    />
  );
}
