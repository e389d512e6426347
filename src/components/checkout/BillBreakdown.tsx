import {View} from 'react-native';
import type {BreakdownLine} from '#/api/types/loanOffer';
import {BillLines} from './BillLines';
import {BreakdownDetails} from './BreakdownDetails';

type BillBreakdownProps = {
  lineItems: BreakdownLine[];
  details?: string[];
  /** Highlights the last line of the breakdown instead of the first. */
  isDirectLoan?: boolean;
  /** Highlights the last line of the breakdown in addition to the first. */
  renderLastBlue?: boolean;
};

export function BillBreakdown({
  lineItems,
  details,
  isDirectLoan = false,
  renderLastBlue = false,
}: BillBreakdownProps) {
  return (
    <View>
      {lineItems.map((lineItem, index) => (
        <BillLines
          isDirectLoan={isDirectLoan}
          isFirsLine={index === 0}
          isLastLine={index === lineItems.length - 1}
          // biome-ignore lint/suspicious/noArrayIndexKey: two lines may be equal
          key={index}
          lineItem={lineItem}
          renderLastBlue={renderLastBlue}
        />
      ))}
      <BreakdownDetails details={details} />
    </View>
  );
}
