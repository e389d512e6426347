import type {BreakdownLine} from '#/api/types/loanOffer';
import {BreakdownRow} from './BreakdownRow';

type BillLinesV2Props = {lineItem: BreakdownLine; isFirsLine: boolean; isLastLine: boolean};

export function BillLinesV2({lineItem, isFirsLine, isLastLine}: BillLinesV2Props) {
  const {label, value, strikeThroughLabel, badgesV2} = lineItem;
  return (
    <BreakdownRow
      {...{label, value, strikeThroughLabel, badgesV2}}
      isBlue={isFirsLine}
      isTotal={isLastLine}
    />
  );
}
