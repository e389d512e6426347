import {translate} from '#/localisation/i18n';
import {FoldingCard} from './FoldingCard';

export function ReturnInstructionsExpanded() {
  return (
    <FoldingCard
      explanation={translate('in_store_return_description')}
      icon="undo"
      text={translate('in_store_return')}
    />
  );
}
