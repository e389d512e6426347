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

/** A small label. The app has its own design for some types, and draws all others with the given colours. */
export interface BadgeV2 {
  type: string;
  text: string;
  textColor?: string | null;
  backgroundColor?: string | null;
  /** If present, the badge shows a sparkle icon. */
  icon?: unknown;
}
