/*
 * Stacks three pairs of translated caption and value: account number, bank and holder. The values
 * are shown exactly as passed in, without formatting or checks.
 */
import {StyleSheet, Text, View} from 'react-native';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

type AccountInfoProps = {accountNumber: string; bankName: string; accountHolder: string};

/** Shows the bank account to which the user must transfer money. No screen uses this component yet. */
export function AccountInfo({accountNumber, bankName, accountHolder}: AccountInfoProps) {
  return (
    <View style={styles.pairs}>
      <LabelledValue caption={translate('payment_mexico_clabe')} value={accountNumber} />
      <LabelledValue caption={translate('payment_mexico_bank')} value={bankName} />
      <LabelledValue caption={translate('payment_mexico_name')} value={accountHolder} />
    </View>
  );
}

/**
 * Has no outer spacing of its own; the distance between pairs comes from the `gap` of the parent.
 */
function LabelledValue({caption, value}: {caption: string; value: string}) {
  return (
    <View>
      <Text style={textStyles.caption}>{caption}</Text>
      <Text style={textStyles.label}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({pairs: {gap: spacing.spacing1x}});
