import {type ReactNode, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {BillerProductToRemind, BillToPay} from '#/api/types/billPay';
import {LongList} from '#/components/lists/LongList';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {textStyles} from '#/components/text/textStyles';
import type {Failure} from '#/core/failure';
import {useFailure} from '#/core/useIsFetching';
import {translate} from '#/localisation/i18n';
import {colors, spacing} from '#/theme/theme';
import {getAddedBillersToRemind, getBillsToPay} from '../actions';
import {BillToPayItem} from '../components/BillToPayItem';
import {DeleteReminderModal} from '../components/DeleteReminderModal';
import {ReminderGrid} from '../components/ReminderGrid';
import {getBillPayHub} from '../selectors';

type SectionProps<Item> = {
  title: string;
  /** Null while the items are loading. */
  items: Item[] | null;
  /** Why the items couldn't be fetched. */
  failure?: Failure & {onRetry: () => void};
  children: (items: Item[]) => ReactNode;
};

function Section<Item>({title, items, failure, children}: SectionProps<Item>) {
  const missing = failure ? (
    <RetryNotice {...failure} minHeight={ERROR_HEIGHT} />
  ) : (
    <FadingPlaceholder style={styles.placeholder} />
  );
  return (
    <View style={styles.section}>
      <RepaymentHeader title={title} />
      {items ? children(items) : missing}
    </View>
  );
}

/** The height of an error message with three lines. Each section reserves this height while it loads. */
const ERROR_HEIGHT = 122;

const listBills = (emptyText: string) => (bills: BillToPay[]) =>
  bills.length > 0 ? (
    bills.map(bill => <BillToPayItem billToPay={bill} key={bill.bill.uuid} />)
  ) : (
    <Text style={textStyles.body}>{emptyText}</Text>
  );

/** The bill-pay hub: the saved billers and their bills. */
export function BillPayHubScreen() {
  const {
    billerProductsToRemind: reminders,
    billsToPayInCreatedStatus,
    billsToPayInPaidStatus,
    billsToPayInProcessingStatus,
  } = useSelector(getBillPayHub);
  const remindersFailure = useFailure('billers');
  const billsFailure = useFailure('bills');
  const [selectedReminder, setSelectedReminder] = useState<BillerProductToRemind>();
  const dispatch = useDispatch();

  const loadReminders = () => dispatch(getAddedBillersToRemind());
  const loadBills = () => dispatch(getBillsToPay());
  useOnOpening(() => {
    if (!reminders) {
      loadReminders();
    }
    loadBills();
  });

  const header = (
    <View style={styles.header}>
      <Section
        failure={remindersFailure && {...remindersFailure, onRetry: loadReminders}}
        items={reminders}
        title={translate(
          reminders?.length === 0 ? 'bill_pay_hub_tab_title_2' : 'bill_pay_hub_tab_title',
        )}
      >
        {saved => <ReminderGrid onPress={setSelectedReminder} reminders={saved} />}
      </Section>
      <Section
        failure={billsFailure && {...billsFailure, onRetry: loadBills}}
        items={billsToPayInCreatedStatus}
        title={translate('bills_to_pay_in_created_title')}
      >
        {listBills(translate('no_bills_due'))}
      </Section>
      {billsToPayInProcessingStatus && billsToPayInProcessingStatus.length > 0 && (
        <Section
          items={billsToPayInProcessingStatus}
          title={translate('bills_to_pay_in_processing_title')}
        >
          {listBills('')}
        </Section>
      )}
      {(billsToPayInPaidStatus || !billsFailure) && (
        <Section items={billsToPayInPaidStatus} title={translate('bills_to_pay_in_paid_title')}>
          {paid =>
            paid.length === 0 && <Text style={textStyles.body}>{translate('no_bills_paid')}</Text>
          }
        </Section>
      )}
    </View>
  );
  return (
    <>
      <LongList
        ListHeaderComponent={header}
        contentContainerStyle={styles.content}
        data={billsToPayInPaidStatus}
        keyExtractor={({bill}) => bill.uuid}
        renderItem={({item}) => <BillToPayItem billToPay={item} />}
        style={styles.screen}
      />
      <DeleteReminderModal
        onClose={() => setSelectedReminder(undefined)}
        reminder={selectedReminder}
      />
    </>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.background},
  header: {gap: spacing.spacing3x},
  content: {
    gap: spacing.spacingOneAndHalfx,
    padding: spacing.gutter,
    paddingBottom: spacing.spacing5x,
  },
  section: {gap: spacing.spacingOneAndHalfx},
  placeholder: {height: ERROR_HEIGHT, borderRadius: spacing.spacing1x},
});
