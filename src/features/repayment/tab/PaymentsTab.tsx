import {useRef, useState} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import {useDispatch} from 'react-redux';
import type {PastPayments, UpcomingPayments} from '#/api/types/payments';
import {emitAnalyticEventAction} from '#/core/analytics';
import {translate} from '#/localisation/i18n';
import {USE_NATIVE_DRIVER} from '#/platform/animationDriver';
import {spacing} from '#/theme/theme';
import {getPastPayment, getUpcomingPayment} from '../actions';
import {TabViewHeader} from './TabViewHeader';
import {TabViewScreen} from './TabViewScreen';

type PaymentsTabProps = {
  upcomingPayments: UpcomingPayments;
  pastPayments: PastPayments;
  isAwaitingNetworkRequest: boolean;
  /** Opens on the past payments: there can be no others. */
  payNowOnly: boolean;
};

/** Two pages side by side: the payments to come, and those of the past. */
export function PaymentsTab({
  upcomingPayments,
  pastPayments,
  isAwaitingNetworkRequest,
  payNowOnly,
}: PaymentsTabProps) {
  const windowWidth = useWindowDimensions().width;
  const [width, setWidth] = useState(windowWidth - 2 * spacing.gutter);
  const [activePage, setActivePage] = useState(payNowOnly ? 1 : 0);
  const [offset] = useState(() => new Animated.Value(activePage * width));
  const pager = useRef<ScrollView>(null);
  const placedWidth = useRef(0);
  const dispatch = useDispatch();

  const turnTo = (page: number, animated = true) =>
    pager.current?.scrollTo({x: page * width, animated});

  /** Finds its page again when the width has changed, as at first. */
  function place(contentWidth: number) {
    if (contentWidth !== placedWidth.current) {
      placedWidth.current = contentWidth;
      turnTo(activePage, false);
    }
  }

  function follow({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    const position = nativeEvent.contentOffset.x / width;
    const nearestPage = Math.round(position);
    if (Math.abs(position - nearestPage) < 0.01) {
      setActivePage(nearestPage);
    }
  }

  const shared = {isAwaitingNetworkRequest};
  const pages = [
    <TabViewScreen
      {...shared}
      isUpcomingPayments
      key="upcoming"
      onClick={key => dispatch(getUpcomingPayment(key))}
      payments={upcomingPayments.payments}
      title={translate('repayment_upcoming_payments')}
    />,
    <TabViewScreen
      {...shared}
      key="past"
      onClick={key => dispatch(getPastPayment(key))}
      payments={pastPayments.pastPayments}
      title={translate('repayment_past_payments')}
    />,
  ];

  return (
    <View onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
      <TabViewHeader
        activePage={activePage}
        onPastPaymentsClick={() => {
          turnTo(1);
          dispatch(emitAnalyticEventAction({name: 'REPAYMENT_PAST_PAYMENTS'}));
        }}
        onUpcomingPaymentsClick={() => turnTo(0)}
        sliderOffset={Animated.divide(offset, 2)}
      />
      <Animated.ScrollView
        horizontal
        onContentSizeChange={place}
        onScroll={Animated.event([{nativeEvent: {contentOffset: {x: offset}}}], {
          listener: follow,
          useNativeDriver: USE_NATIVE_DRIVER,
        })}
        pagingEnabled
        ref={pager}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {pages.map((page, index) => (
          <View key={page.key} style={[{width}, index !== activePage && styles.besides]}>
            {page}
          </View>
        ))}
      </Animated.ScrollView>
    </View>
  );
}

// Only the page in front gives the pager its height. The other one is drawn all the same.
const styles = StyleSheet.create({besides: {height: 0}});
