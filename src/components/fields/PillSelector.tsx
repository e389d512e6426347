import {type TranslationKey, translate} from '#/localisation/i18n';
import {PillRow} from './PillRow';

type PillSelectorProps = {
  pillTexts: string[];
  /**
   * Called with the index 0 for the first pill, which shows everything, and with 1 for the first of
   * `pillTexts`.
   */
  onPillPress: (text: string, index: number) => void;
  selectedIndex: number;
  viewAllTextKey: TranslationKey;
};

export function PillSelector({pillTexts, viewAllTextKey, ...row}: PillSelectorProps) {
  return <PillRow areTabs texts={[translate(viewAllTextKey), ...pillTexts]} {...row} />;
}
