import type {ReactElement} from 'react';
import {Icon, type IconName} from '#/svg/Icon';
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

export type VipBenefitType = keyof typeof logos;

/** Nothing for a benefit that the app does not know. */
export function getVipBenefitLogo(type: string): ReactElement | null {
  return Object.hasOwn(logos, type) ? (
    <Icon
      color={colors.surface}
      name={logos[type as VipBenefitType]}
      size={56}
      strokeWidth={1.25}
    />
  ) : null;
}
