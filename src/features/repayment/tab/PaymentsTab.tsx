import type {ReactNode} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {PastPayments, UpcomingPayments} from '#/api/types/payments';
import {usePages} from '#/components/screens/usePages';
import {emitAnalyticEventAction} from '#/core/analytics';
import {getPastPayment, getUpcomingPayment} from '#/credit/actions';
import {InertView} from '#/platform/InertView';
import {spacing} from '#/theme/theme';
import {LoadedPart} from '../components/LoadedPart';
import {TabViewHeader} from './TabViewHeader';
import {TabViewScreen} from './TabViewScreen';

const UPCOMING = 0;
const PAST = 1;
/** Five payments, and the link to all of them. */
const ROWS = [46, 46, 46, 46, 46, 44];

type PaymentsTabProps = {
  upcomingPayments: UpcomingPayments | null;
  pastPayments: PastPayments | null;
  isAwaitingNetworkRequest: boolean;
  /** Opens on the past payments, since there can't be any others. */
  payNowOnly: boolean;
};

/** Two pages side by side: the payments to come, and those of the past. */
export function PaymentsTab({
  upcomingPayments,
  pastPayments,
  isAwaitingNetworkRequest,
  payNowOnly,
}: PaymentsTabProps) {
  const pages = usePages(payNowOnly ? PAST : UPCOMING);
  const dispatch = useDispatch();

  const openPast = () => {
    pages.turnTo(PAST);
    dispatch(emitAnalyticEventAction({name: 'REPAYMENT_PAST_PAYMENTS'}));
  };
  const placeOf = (page: number) => ({isBeside: page !== pages.activePage, width: pages.width});
  return (
    <View onLayout={pages.measure} style={styles.pager}>
      <TabViewHeader
        activePage={pages.activePage}
        onPastPaymentsClick={openPast}
        onUpcomingPaymentsClick={() => pages.turnTo(UPCOMING)}
        sliderOffset={pages.offset.interpolate({
          inputRange: [0, pages.width],
          outputRange: [0, pages.width / 2 - spacing.gutter],
        })}
      />
      <Animated.ScrollView {...pages.scrollProps}>
        <Page {...placeOf(UPCOMING)}>
          <LoadedPart heights={ROWS} part="upcomingPayments" value={upcomingPayments}>
            {({payments}) => (
              <TabViewScreen
                isAwaitingNetworkRequest={isAwaitingNetworkRequest}
                isUpcomingPayments
                onClick={key => dispatch(getUpcomingPayment(key))}
                payments={payments}
              />
            )}
          </LoadedPart>
        </Page>
        <Page {...placeOf(PAST)}>
          <LoadedPart heights={ROWS} part="pastPayments" value={pastPayments}>
            {({pastPayments: payments}) => (
              <TabViewScreen
                isAwaitingNetworkRequest={isAwaitingNetworkRequest}
                isUpcomingPayments={false}
                onClick={key => dispatch(getPastPayment(key))}
                payments={payments}
              />
            )}
          </LoadedPart>
        </Page>
      </Animated.ScrollView>
    </View>
  );
}

type PageProps = {isBeside: boolean; width: number; children: ReactNode};

/** Only the current page sets the height of the pager. The one beside it is still rendered. */
const Page = ({isBeside, width, children}: PageProps) => (
  <InertView isInert={isBeside} style={{width}}>
    <View style={[styles.page, isBeside && styles.beside]}>{children}</View>
  </InertView>
);

const styles = StyleSheet.create({
  // Extends to the edges, so that nothing next to the rows is cut off.
  pager: {marginHorizontal: -spacing.gutter},
  page: {paddingTop: spacing.spacingHalfx, paddingHorizontal: spacing.gutter},
  beside: {position: 'absolute', left: 0, right: 0},
});
