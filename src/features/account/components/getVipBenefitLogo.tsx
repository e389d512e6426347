import type {ReactElement} from 'react';
import type {IconName} from '#/svg/Icon';
import {RoundIcon} from '#/svg/RoundIcon';
import {colors} from '#/theme/theme';

const logos = {
  ZERO_APR: 'percent',
  EXCLUSIVE_STORES: 'store',
  CUSTOMER_SUPPORT: 'support',
  DELAYED_PAYMENT: 'clock',
  CUSTOMIZE_APP: 'palette',
  INCREASE_CREDIT: 'trend-up',
  CONCURRENT_DIRECT_LOANS: 'cash',
  PHYSICAL_CARD: 'card',
} satisfies Record<string, IconName>;

/** Returns the logo of a VIP benefit, or null if the app has none for this type. */
export function getVipBenefitLogo(type: string): ReactElement | null {
  return Object.hasOwn(logos, type) ? (
    <RoundIcon
      color="rgba(255, 255, 255, 0.15)"
      iconColor={colors.surface}
      name={logos[type as keyof typeof logos]}
      size={96}
    />
  ) : null;
}
