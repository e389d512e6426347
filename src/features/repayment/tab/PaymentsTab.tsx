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
/** The heights of the placeholders for five payments, and for the link to all payments. */
const ROW_HEIGHTS = [46, 46, 46, 46, 46, 44];

type PaymentsTabProps = {
  upcomingPayments: UpcomingPayments | null;
  pastPayments: PastPayments | null;
  isAwaitingNetworkRequest: boolean;
  /** If true, the user can't have upcoming payments, so the past ones are shown first. */
  payNowOnly: boolean;
};

/** Two pages side by side: the upcoming payments and the past ones. */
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
  const getPageProps = (page: number) => ({
    isHidden: page !== pages.activePage,
    width: pages.width,
  });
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
        <Page {...getPageProps(UPCOMING)}>
          <LoadedPart heights={ROW_HEIGHTS} part="upcomingPayments" value={upcomingPayments}>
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
        <Page {...getPageProps(PAST)}>
          <LoadedPart heights={ROW_HEIGHTS} part="pastPayments" value={pastPayments}>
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

type PageProps = {isHidden: boolean; width: number; children: ReactNode};

/** One of the two pages. The hidden page stays rendered, but doesn't affect the height. */
const Page = ({isHidden, width, children}: PageProps) => (
  <InertView isInert={isHidden} style={{width}}>
    <View style={[styles.page, isHidden && styles.hidden]}>{children}</View>
  </InertView>
);

const styles = StyleSheet.create({
  // Extends the pages to the screen's edges, so that nothing next to the rows is cut off.
  pager: {marginHorizontal: -spacing.gutter},
  page: {paddingTop: spacing.spacingHalfx, paddingHorizontal: spacing.gutter},
  hidden: {position: 'absolute', left: 0, right: 0},
});
