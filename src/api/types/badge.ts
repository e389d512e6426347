export type BadgeType =
  | 'VIP'
  | 'VIP_WITH_ICON'
  | 'VIP_PLUS'
  | 'VIP_PLUS_WITH_ICON'
  | 'VIP_PLUS_ZERO_APR'
  | 'VIP_ZERO_APR'
  | 'PROMO_ZERO_APR'
  | 'PROMO_DISCOUNT_PRINCIPAL_AMOUNT'
  | 'PROMO_DISCOUNT_PRINCIPAL_PERCENTAGE'
  | 'MARKETPLACE_ZERO_APR';

/** The app has its own look for some types. All other badges are drawn with the members below. */
export interface BadgeV2 {
  type: string;
  text: string;
  textColor?: string | null;
  backgroundColor?: string | null;
  /** If present, the badge shows its icon. */
  icon?: unknown;
}
