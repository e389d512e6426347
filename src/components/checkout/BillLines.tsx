import type {BreakdownLine} from '#/api/types/loanOffer';
import {BluePillWithText} from '#/components/badges/BluePillWithText';
import {BreakdownRow} from './BreakdownRow';

type BillLinesProps = {
  lineItem: BreakdownLine;
  isFirsLine: boolean;
  isLastLine: boolean;
  isDirectLoan?: boolean;
  renderLastBlue?: boolean;
};

export function BillLines({
  lineItem: {bluePillText, ...line},
  isFirsLine,
  isLastLine,
  isDirectLoan = false,
  renderLastBlue = false,
}: BillLinesProps) {
  return (
    <BreakdownRow
      {...line}
      isBlue={(isFirsLine && !isDirectLoan) || (isLastLine && (isDirectLoan || renderLastBlue))}
      isTotal={isLastLine}
      pill={!!bluePillText && <BluePillWithText text={bluePillText} />}
    />
  );
}
