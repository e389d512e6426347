import {FoldingCard} from '#/components/cards/FoldingCard';
import {translate} from '#/localisation/i18n';

export function ReturnInstruction() {
  return <FoldingCard icon="undo" text={translate('in_store_return')} />;
}
