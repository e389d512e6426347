import {ScrollView, StyleSheet, Text} from 'react-native';
import {useSelector} from 'react-redux';
import {SafeScreen} from '#/components/screens/SafeScreen';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {spacing} from '#/theme/theme';
import {NoLoan} from './NoLoan';

/** The contract as plain text, which comes with the details of a loan. */
export function CreditContractScreen() {
  const contractText = useSelector(
    ({repayment}: RootState) => repayment.loanDetails?.contractContainer?.contractText,
  );
  return contractText ? (
    <SafeScreen>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={textStyles.body}>{contractText}</Text>
      </ScrollView>
    </SafeScreen>
  ) : (
    <NoLoan />
  );
}

const styles = StyleSheet.create({
  content: {padding: spacing.gutter},
});
