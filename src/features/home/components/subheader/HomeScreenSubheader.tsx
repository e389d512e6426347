import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {HeaderAccountBanner} from '#/components/cards/HeaderAccountBanner';
import {ErrorBoundary} from '#/components/messages/ErrorBoundary';
import type {RootState} from '#/core/state';
import {FROZEN_APPLICATION_STATE} from '#/features/onboarding/entry/frozenApplicationState';
import {spacing} from '#/theme/theme';
import {ApplicationStateNotification} from './ApplicationStateNotification';
import {HomeEntryBar} from './HomeEntryBar';
import {OtherMerchantCard} from './OtherMerchantCard';
import {WithdrawalCard} from './WithdrawalCard';

type HomeScreenSubheaderProps = {
  inStore: boolean;
  setToggleInStore: (inStore: boolean) => void;
  isPreApproved: boolean;
};

/** The part of the home screen between the available credit and the sections. */
export function HomeScreenSubheader({
  inStore,
  setToggleInStore,
  isPreApproved,
}: HomeScreenSubheaderProps) {
  return (
    <View style={styles.subheader}>
      <ErrorBoundary isPart>
        <HomeEntryBar inStore={inStore} setToggleInStore={setToggleInStore} />
      </ErrorBoundary>
      <ErrorBoundary isPart>
        <AccountBanners />
      </ErrorBoundary>
      <ErrorBoundary isPart key={String(inStore)}>
        {inStore ? <OtherMerchantCard /> : <WithdrawalCard isPreApproved={isPreApproved} />}
      </ErrorBoundary>
      <ErrorBoundary isPart>
        <ApplicationState />
      </ErrorBoundary>
    </View>
  );
}

function AccountBanners() {
  const {accountBanner, paymentWarning, unassignedRefundsWarning} =
    useSelector(({bootstrap}: RootState) => bootstrap.payload) ?? {};
  return (
    <>
      {paymentWarning && <HeaderAccountBanner banner={paymentWarning} />}
      {accountBanner && (
        <HeaderAccountBanner banner={accountBanner} bannerType={accountBanner.bannerType} />
      )}
      {unassignedRefundsWarning?.banner && (
        <HeaderAccountBanner banner={unassignedRefundsWarning.banner} />
      )}
    </>
  );
}

function ApplicationState() {
  const applicationState = useSelector(
    ({bootstrap}: RootState) => bootstrap.payload?.applicationState,
  );
  const isFrozen = useSelector(({kyc}: RootState) => kyc.freezeVerification);
  // Some application states have no text, such as that of a user who was approved long ago.
  const hasText = applicationState?.title || applicationState?.description;
  const notice = hasText ? applicationState : isFrozen && FROZEN_APPLICATION_STATE;
  return notice ? <ApplicationStateNotification applicationState={notice} /> : null;
}

const styles = StyleSheet.create({
  subheader: {
    paddingTop: spacing.spacing2x,
    paddingHorizontal: spacing.homeScreenPadding,
    gap: spacing.spacingOneAndHalfx,
  },
});
