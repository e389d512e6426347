import {Text} from 'react-native';
import {useSelector} from 'react-redux';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {NoLoan} from './NoLoan';

/** The contract as plain text, which is part of the loan details. */
export function CreditContractScreen() {
  const contractText = useSelector(
    ({repayment}: RootState) => repayment.loanDetails?.contractContainer?.contractText,
  );
  return contractText ? (
    <ScreenWithFooter>
      <Text style={textStyles.body}>{contractText}</Text>
    </ScreenWithFooter>
  ) : (
    <NoLoan />
  );
}
