import {getBadgeV2, getDisplayBadge} from '#/components/badges/badges';
import {DefaultBadge} from '#/components/badges/DefaultBadge';
import {VipBadgeZeroApr, VipPlusBadgeWithText} from '#/components/badges/vipBadges';

// `getBadgeV2` receives the badge's text and colours, so it returns a badge even for an unknown type.
test.each([
  ['VIP_ZERO_APR', VipBadgeZeroApr, VipBadgeZeroApr],
  ['VIP_PLUS_WITH_ICON', VipPlusBadgeWithText, DefaultBadge],
  ['PROMO_ZERO_APR', undefined, DefaultBadge],
  ['something new', undefined, DefaultBadge],
])(
  'getDisplayBadge and getBadgeV2 return the badge for the type %s',
  (type, fromType, fromRecord) => {
    expect(getDisplayBadge(type)?.type).toBe(fromType);
    expect(getBadgeV2({type, text: '10% less'}).type).toBe(fromRecord);
  },
);
