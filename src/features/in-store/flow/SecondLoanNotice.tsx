import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {textStyles} from '#/components/text/textStyles';
import {toDollars} from '#/components/virtual-card/toDollars';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';
import {getOtt, getShownMerchantName} from '../ott/selectors';

/** A card can't be raised: who has one here and makes another gets a loan for each. `amount` is in cents. */
export function SecondLoanNotice({amount}: {amount: string}) {
  const {existingCardAmount, virtualCard} = useSelector(getOtt);
  const merchantName = useSelector(getShownMerchantName);
  if (!virtualCard) {
    return null;
  }
  const owed = translate('second_loan_owed', {owed: toDollars(existingCardAmount), merchantName});
  const total = translate('second_loan_total', {
    amount: toDollars(amount),
    total: toDollars(Number(existingCardAmount) + Number(amount)),
  });
  return (
    <View style={styles.box}>
      <Text style={textStyles.bold}>{translate('second_loan_title')}</Text>
      <Text style={textStyles.body}>{Number(amount) > 0 ? `${owed} ${total}` : owed}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: spacing.spacingHalfx,
    padding: spacing.spacing2x,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
});
