import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {RepaymentOption} from '#/api/types/payments';
import {TextButton} from '#/components/buttons/TextButton';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {CurrencyInput} from '#/components/fields/CurrencyInput';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {ChoiceCard} from '#/credit/cards/ChoiceCard';
import {translate} from '#/localisation/i18n';
import {formatAmount} from '#/localisation/money';
import {spacing} from '#/theme/theme';
import type {RepaymentAmount} from './useRepaymentAmount';
import {useStableDebt} from './useStableDebt';

type RepaymentAmountItemProps = {
  title: string;
  subtitle?: string;
  amountE5: number;
  selected: boolean;
  onPress: () => void;
};

function RepaymentAmountItem({
  title,
  subtitle,
  amountE5,
  selected,
  onPress,
}: RepaymentAmountItemProps) {
  return (
    <ChoiceCard isSelected={selected} onPress={onPress}>
      <WrappingRow end={<Text style={textStyles.value}>{formatAmount(amountE5)}</Text>}>
        <Text style={textStyles.body}>{title}</Text>
        {subtitle && <Text style={textStyles.caption}>{subtitle}</Text>}
      </WrappingRow>
    </ChoiceCard>
  );
}

const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Returns the title and the subtitle for the next payment. An overdue payment comes first. */
function describeUpcoming(options: RepaymentOption[] = []) {
  const findDate = (optionId: RepaymentOption['id']) =>
    options.find(({id}) => id === optionId)?.dueDate;
  const overdueSince = findDate('OVERDUE');
  if (overdueSince) {
    return {
      title: translate('repayment_overdue_payment'),
      subtitle: translate('repayment_overdue_since', {date: overdueSince}),
    };
  }
  const dueDate = findDate('UPCOMING');
  return {
    title: translate('repayment_upcoming_payment'),
    subtitle: dueDate && capitalize(`${translate('repayment_upcoming_pay_before')} ${dueDate}`),
  };
}

/** Lets the user choose how much to pay: the next payment, the whole debt, or another amount. */
export function RepaymentAmountSingleOption({amount}: {amount: RepaymentAmount}) {
  const options = useStableDebt(({repayment}) => repayment.upcomingPayments?.repaymentOptions);
  const [isOtherOpen, setIsOtherOpen] = useState(false);
  const {rawAmount, selected, typeOther} = amount;
  const isOtherSelected = selected === 'OTHER';
  return (
    <View style={styles.section}>
      <RepaymentHeader title={translate('repayment_payment_amount')} />
      <View
        aria-label={translate('repayment_payment_amount')}
        role="radiogroup"
        style={styles.section}
      >
        {amount.upcoming !== 0 && (
          <RepaymentAmountItem
            amountE5={amount.upcoming}
            onPress={amount.chooseUpcoming}
            selected={selected === 'UPCOMING'}
            {...describeUpcoming(options)}
          />
        )}
        <RepaymentAmountItem
          amountE5={amount.remaining}
          onPress={amount.chooseRemaining}
          selected={selected === 'REMAINING'}
          title={translate('repayment_total_balance')}
        />
      </View>
      {isOtherOpen ? (
        <CurrencyInput
          focused
          label={translate('repayment_other_amount')}
          onFocus={() => rawAmount && !isOtherSelected && typeOther(rawAmount)}
          onType={({rawText}) => typeOther(rawText)}
          style={isOtherSelected && styles.selected}
          value={isOtherSelected ? rawAmount : ''}
        />
      ) : (
        <TextButton
          onPress={() => {
            setIsOtherOpen(true);
            amount.reportOtherOpened();
          }}
          style={styles.link}
          text={translate('repayment_other_amount')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {gap: spacing.spacingOneAndHalfx},
  selected: {borderColor: readableBlue},
  // Cancels the link's padding, so that its text is aligned with the cards.
  link: {alignSelf: 'flex-start', marginLeft: -spacing.spacing2x},
});
