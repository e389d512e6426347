import {translate} from '#/localisation/i18n';
import {FoldingCard} from './FoldingCard';

export function PurchasingPower({balance}: {balance: string}) {
  return (
    <FoldingCard icon="wallet" text={`${balance} ${translate('in_store_purchasing_power')}`} />
  );
}
