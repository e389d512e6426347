import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {usePressedKey} from '#/components/buttons/usePressedKey';
import {LongList} from '#/components/lists/LongList';
import {SafeAreaViewWithError} from '#/components/messages/SafeAreaViewWithError';
import type {RouteParams} from '#/core/navigation';
import {getPastPayment, getUpcomingPayment} from '#/credit/actions';
import {getRepayment} from '#/credit/selectors';
import {spacing} from '#/theme/theme';
import {PaymentRowElement} from '../components/PaymentRowElement';
import {NoLoan} from '../loan/NoLoan';

type SeeMorePaymentsScreenProps = {route: {params?: RouteParams['SeeMorePayments']}};

/** The full list of upcoming or past payments. */
export function SeeMorePaymentsScreen({route}: SeeMorePaymentsScreenProps) {
  const isUpcomingPayments = route.params?.isUpcomingPayments ?? true;
  const {errorMessage, isAwaitingNetworkRequest, pastPayments, upcomingPayments} =
    useSelector(getRepayment);
  const [pressedKey, setPressedKey] = usePressedKey(isAwaitingNetworkRequest);
  const dispatch = useDispatch();
  const payments = isUpcomingPayments ? upcomingPayments?.payments : pastPayments?.pastPayments;
  const open = (key: string) => {
    setPressedKey(key);
    dispatch(isUpcomingPayments ? getUpcomingPayment(key) : getPastPayment(key));
  };
  if (!payments) {
    return <NoLoan />;
  }
  return (
    <SafeAreaViewWithError errorMessage={errorMessage}>
      <LongList
        contentContainerStyle={styles.content}
        data={payments}
        renderItem={({index, item}) => (
          <PaymentRowElement
            isLoading={item.key === pressedKey}
            onClick={open}
            payment={{...item, paid: !isUpcomingPayments}}
            showConnector={index < payments.length - 1}
          />
        )}
      />
    </SafeAreaViewWithError>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: spacing.gutter, paddingBottom: spacing.spacing3x},
});
