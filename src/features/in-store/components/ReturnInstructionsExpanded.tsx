import {FoldingCard} from '#/components/cards/FoldingCard';
import {translate} from '#/localisation/i18n';

export function ReturnInstructionsExpanded() {
  return (
    <FoldingCard
      explanation={translate('in_store_return_description')}
      icon="undo"
      text={translate('in_store_return')}
    />
  );
}
