import {type TranslationKey, translate} from '#/localisation/i18n';
import {PillRow} from './PillRow';

type PillSelectorProps = {
  pillTexts: string[];
  /** The first pill, which shows everything, has the index 0. So the first of `pillTexts` has the index 1. */
  onPillPress: (text: string, index: number) => void;
  selectedIndex: number;
  viewAllTextKey: TranslationKey;
};

export function PillSelector({pillTexts, viewAllTextKey, ...row}: PillSelectorProps) {
  return <PillRow areTabs texts={[translate(viewAllTextKey), ...pillTexts]} {...row} />;
}
