import type {Ref} from 'react';
import type {ScrollView, ScrollViewProps} from 'react-native';
import {shallowEqual, useSelector} from 'react-redux';
import {ScrollGradientContainer} from '#/components/headers/ScrollGradientContainer';
import {ErrorBoundary} from '#/components/messages/ErrorBoundary';
import {navigateByName} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {useDisplayBalance} from '../hooks';
import {getIsIntervened} from '../selectors';
import {HomeScreenBellIcon, MembershipBadge, ReferralBadge} from './HomeHeaderIcons';

const getHeader = ({bootstrap: {payload}}: RootState) => ({
  appTheme: payload?.appTheme,
  creditBalance: payload?.creditBalance,
  dueDateTimer: payload?.dueDateTimer,
});

const HEADER_ICONS = [
  <ErrorBoundary isPart key="membership">
    <MembershipBadge />
  </ErrorBoundary>,
  <ErrorBoundary isPart key="referrals">
    <ReferralBadge />
  </ErrorBoundary>,
  <ErrorBoundary isPart key="inbox">
    <HomeScreenBellIcon />
  </ErrorBoundary>,
];

const openCreditLimit = () => navigateByName('AccountCreditLimit');

type HomeFrameProps = ScrollViewProps & {isPreApproved: boolean; ref?: Ref<ScrollView>};

/**
 * The frame of the home screen: the header with the available credit, and the sheet on which the list
 * scrolls.
 */
export function HomeFrame({children, isPreApproved, ref, ...list}: HomeFrameProps) {
  const {creditBalance, ...header} = useSelector(getHeader, shallowEqual);
  const isIntervened = useSelector(getIsIntervened);
  const balance = useDisplayBalance(isPreApproved, creditBalance?.total?.available);
  return (
    <ScrollGradientContainer
      {...header}
      icons={HEADER_ICONS}
      list={list}
      mainText={balance}
      onClickMainContainer={creditBalance ? openCreditLimit : undefined}
      scrollViewRef={ref}
      subtext={translate('payment_credit_available')}
      withLockIcon={isIntervened}
    >
      {children}
    </ScrollGradientContainer>
  );
}
