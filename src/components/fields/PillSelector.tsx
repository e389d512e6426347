import {type TranslationKey, translate} from '#/localisation/i18n';
import {PillRow} from './PillRow';

type PillSelectorProps = {
  pillTexts: string[];
  /** The pill for everything is at 0, so the first of `pillTexts` is at 1. */
  onPillPress: (text: string, index: number) => void;
  selectedIndex: number;
  viewAllTextKey: TranslationKey;
};

export function PillSelector({pillTexts, viewAllTextKey, ...row}: PillSelectorProps) {
  return <PillRow areTabs texts={[translate(viewAllTextKey), ...pillTexts]} {...row} />;
}
