import {type TranslationKey, translate} from '#/localisation/i18n';

const BADGE_NAMES: Record<string, TranslationKey> = {
  VIP: 'vip_text_badge',
  VIP_WITH_ICON: 'vip_text_badge',
  VIP_ZERO_APR: 'vip_zero_apr_badge',
  VIP_PLUS: 'vip_plus_text_badge',
  VIP_PLUS_WITH_ICON: 'vip_plus_text_badge',
  VIP_PLUS_ZERO_APR: 'vip_zero_apr_badge',
};

/** Returns the name of a badge for screen readers, even if the badge shows no text. */
export function badgeNameOf(type?: string | null): string | null {
  const name = BADGE_NAMES[type ?? ''];
  return name ? translate(name) : null;
}
