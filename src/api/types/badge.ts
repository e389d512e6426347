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

/** A badge of a type that the app knows, or else drawn as the record says. */
export interface BadgeV2 {
  type: string;
  text: string;
  textColor?: string | null;
  backgroundColor?: string | null;
  /** Only its presence counts: the badge then shows its icon. */
  icon?: unknown;
}
