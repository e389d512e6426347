import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {AmountOverviewLabelValuePair} from '#/components/checkout/AmountOverviewLabelValuePair';
import {LateFeesContainer} from '#/components/checkout/LateFeesContainer';
import {TimelineRow, TimelineRowCheckType} from '#/components/checkout/TimelineRow';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {textStyles} from '#/components/text/textStyles';
import {TavuCardPrototype} from '#/components/virtual-card/TavuCardPrototype';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {colors, spacing} from '#/theme/theme';
import {NothingOpen} from '../transactions/NothingOpen';

function getCheckType({isOverdue, isPaid}: {isOverdue: boolean; isPaid: boolean}) {
  if (isOverdue) {
    return TimelineRowCheckType.OVERDUE;
  }
  return isPaid ? TimelineRowCheckType.PAID : TimelineRowCheckType.UPCOMING;
}

/** Shows how much the user has to pay for a statement, and when. */
export function UseEverywhereDetailsScreen() {
  const statement = useSelector(({useEverywhere}: RootState) => useEverywhere.selectedStatementV2);
  if (!statement) {
    return <NothingOpen />;
  }
  const {dueDate, key, lateFeeContainer, overview} = statement;
  const {amountDue, date} = dueDate.payments;
  return (
    <ScrollView contentContainerStyle={styles.content} style={styles.screen}>
      <ElevatedContainer customStyles={styles.card}>
        <View style={styles.head}>
          <TavuCardPrototype overrideLogosPx={18} />
          <View style={styles.texts}>
            <Text style={textStyles.title}>{overview.title}</Text>
            <Text style={textStyles.body}>{overview.dateValue}</Text>
          </View>
        </View>
        <AmountOverviewLabelValuePair highlightValue pair={overview.balance} />
      </ElevatedContainer>
      <View style={styles.section}>
        <RepaymentHeader title={dueDate.title} />
        <TimelineRow
          check={getCheckType(dueDate.payments)}
          leftTitle={date.label}
          leftValue={date.value}
          rightTitle={amountDue.label}
          rightValue={amountDue.value.displayValue}
          valueKey={key}
        />
      </View>
      {lateFeeContainer && (
        <View style={styles.section}>
          <RepaymentHeader title={translate('loan_details_extra_info')} />
          <LateFeesContainer container={lateFeeContainer} />
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  content: {gap: spacing.spacing3x, padding: spacing.gutter},
  card: {gap: spacing.spacing2x},
  head: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  texts: {flex: 1},
  section: {gap: spacing.spacing1x},
});
