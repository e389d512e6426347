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

/** A badge with words and colours of its own. */
export interface BadgeV2 {
  type: BadgeType;
  text: string;
  textColor?: string;
  backgroundColor?: string;
  /** Only its presence counts: the badge then shows its icon. */
  icon?: unknown;
}
