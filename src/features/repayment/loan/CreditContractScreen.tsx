import {Text} from 'react-native';
import {useSelector} from 'react-redux';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {NoLoan} from './NoLoan';

/** Shows a loan's contract as plain text. */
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
