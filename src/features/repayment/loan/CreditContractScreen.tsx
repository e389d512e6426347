import {ScrollView, StyleSheet, Text} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {colors, spacing} from '#/theme/theme';
import {NoLoan} from './NoLoan';

/** The contract as plain text, which comes with the details of a loan. */
export function CreditContractScreen() {
  const contractText = useSelector(
    ({repayment}: RootState) => repayment.loanDetails?.contractContainer?.contractText,
  );
  return contractText ? (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={textStyles.body}>{contractText}</Text>
      </ScrollView>
    </SafeAreaView>
  ) : (
    <NoLoan />
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  content: {padding: spacing.gutter},
});
