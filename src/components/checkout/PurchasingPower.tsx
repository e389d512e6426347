import {FoldingCard} from '#/components/cards/FoldingCard';
import {translate} from '#/localisation/i18n';

export function PurchasingPower({balance}: {balance: string}) {
  return (
    <FoldingCard icon="wallet" text={`${balance} ${translate('in_store_purchasing_power')}`} />
  );
}
