import {useState} from 'react';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {translate} from '#/localisation/i18n';
import {FoldingCard} from './FoldingCard';

/** A card that explains how to return a product when the user presses it. */
export function ToggleableReturnInstruction() {
  const [isExplained, setIsExplained] = useState(false);
  return (
    <MultiplatformPressable
      aria-expanded={isExplained}
      onPress={() => setIsExplained(!isExplained)}
    >
      {isExplained ? <ReturnInstructionsExpanded /> : <ReturnInstruction />}
    </MultiplatformPressable>
  );
}

export const ReturnInstruction = () => (
  <FoldingCard icon="undo" text={translate('in_store_return')} />
);

export const ReturnInstructionsExpanded = () => (
  <FoldingCard
    explanation={translate('in_store_return_description')}
    icon="undo"
    text={translate('in_store_return')}
  />
);
