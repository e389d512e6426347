import {StyleSheet, Text, View} from 'react-native';
import type {BillPaymentOptions} from '#/api/types/billPay';
import {BadgesV2Container} from '#/components/badges/BadgesV2Container';
import {SelectableContainer} from '#/components/cards/SelectableContainer';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {PayOptionType} from './usePlan';

interface BillPaySelectPayOptionStepProps {
  container: NonNullable<BillPaymentOptions['paymentTypeSelectionContainer']>;
  selectedOption?: PayOptionType;
  onSelect: (option: PayOptionType) => void;
}

/** Lets the user choose between paying now and paying later in instalments. */
export function BillPaySelectPayOptionStep({
  container: {payLaterContainer, payNowContainer},
  selectedOption,
  onSelect,
}: BillPaySelectPayOptionStepProps) {
  const {badges} = payNowContainer;
  return (
    <View
      accessibilityLabel={translate('select_pay_option')}
      accessibilityRole="radiogroup"
      style={styles.options}
    >
      <SelectableContainer
        isSelected={selectedOption === PayOptionType.PAY_LATER}
        onPress={() => onSelect(PayOptionType.PAY_LATER)}
      >
        <Text style={textStyles.title}>{payLaterContainer.title}</Text>
        <Text style={textStyles.body}>{payLaterContainer.subtitle}</Text>
      </SelectableContainer>
      <SelectableContainer
        hasBadge={Boolean(badges?.length)}
        isSelected={selectedOption === PayOptionType.PAY_NOW}
        onPress={() => onSelect(PayOptionType.PAY_NOW)}
      >
        <Text style={textStyles.title}>{payNowContainer.title}</Text>
        <Text style={textStyles.body}>{payNowContainer.subtitle}</Text>
        {badges && badges.length > 0 && <BadgesV2Container badges={badges} />}
      </SelectableContainer>
    </View>
  );
}

const styles = StyleSheet.create({options: {gap: spacing.spacingOneAndHalfx}});
