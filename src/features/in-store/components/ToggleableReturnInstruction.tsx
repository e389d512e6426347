import {useState} from 'react';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ReturnInstruction} from './ReturnInstruction';
import {ReturnInstructionsExpanded} from './ReturnInstructionsExpanded';

/** How to bring something back, folded until it is pressed. */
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
