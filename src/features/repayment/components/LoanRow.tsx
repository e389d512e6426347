import type {LoanSummary} from '#/api/types/loans';
import {DueItemContainer} from './DueItemContainer';

type LoanRowProps = {
  loan: LoanSummary;
  isLoading: boolean;
  onPress: (loanUuid: string) => void;
};

const describeOrigin = ({originationDate, reference}: LoanSummary) =>
  reference ? `${originationDate} Order No. ${reference}` : originationDate;

export const LoanRow = ({loan, isLoading, onPress}: LoanRowProps) => (
  <DueItemContainer
    isLoading={isLoading}
    isOverdue={loan.isOverdue && !loan.isProcessing}
    isProcessing={loan.isProcessing}
    itemKey={loan.loanUuid}
    onPress={onPress}
    subtitle={describeOrigin(loan)}
    title={loan.productName}
  />
);
