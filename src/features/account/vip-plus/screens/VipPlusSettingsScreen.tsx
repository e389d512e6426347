import {useSelector} from 'react-redux';
import type {VipPlusDetails, VipPlusSubscriptionActions} from '#/api/types/vipPlus';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {NoAccountPart} from '../../components/NoAccountPart';
import {getVipPlusDetails} from '../../selectors';
import {
  CreateNewVipPlusSubscriptionView,
  DisableAutoRenewView,
  EnableAutoRenewView,
  UpgradeToVipView,
} from '../components/autoRenewViews';
import {CheckoutStepWithValues} from '../components/CheckoutStepWithValues';
import {MembershipPlaceholder} from '../components/MembershipPlaceholder';
import {getIsMembershipKnown} from '../selectors';

/** The user's subscription, and the ways to change it. */
export function VipPlusSettingsScreen() {
  const details = useSelector(getVipPlusDetails);
  const isKnown = useSelector(getIsMembershipKnown);
  if (!isKnown) {
    return <MembershipPlaceholder />;
  }
  return details ? <Subscription details={details} /> : <NoAccountPart />;
}

function Subscription({details}: {details: VipPlusDetails}) {
  const {status, startDate, expiryDate, actions} = details;
  const allows = (action: VipPlusSubscriptionActions) => actions?.includes(action);
  return (
    <ScreenWithFooter
      footer={
        <>
          {allows('ENABLE_AUTO_RENEW') && <EnableAutoRenewView details={details} />}
          {allows('CREATE_NEW_SUBSCRIPTION') && <CreateNewVipPlusSubscriptionView />}
        </>
      }
    >
      <CheckoutStepWithValues leftSideTitle={status.label} leftSideValue={status.value} />
      <CheckoutStepWithValues
        leftSideTitle={startDate.label}
        leftSideValue={startDate.value}
        rightSideTitle={expiryDate.label}
        rightSideValue={expiryDate.value}
      />
      {allows('DISABLE_AUTO_RENEW') && <DisableAutoRenewView details={details} />}
      {allows('UPGRADE_TO_VIP') && <UpgradeToVipView />}
    </ScreenWithFooter>
  );
}
