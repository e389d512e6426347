import {translate} from '#/localisation/i18n';
import {FoldingCard} from './FoldingCard';

export function ReturnInstruction() {
  return <FoldingCard icon="undo" text={translate('in_store_return')} />;
}
