import {getBadgeV2, getDisplayBadge} from '#/components/badges/badges';
import {DefaultBadge} from '#/components/badges/DefaultBadge';
import {VipBadgeZeroApr, VipPlusBadgeWithText} from '#/components/badges/vipBadges';

// For an unknown type only a record says how to draw the badge.
test.each([
  ['VIP_ZERO_APR', VipBadgeZeroApr, VipBadgeZeroApr],
  ['VIP_PLUS_WITH_ICON', VipPlusBadgeWithText, DefaultBadge],
  ['PROMO_ZERO_APR', undefined, DefaultBadge],
  ['something new', undefined, DefaultBadge],
])('the badge of %s', (type, ofType, ofRecord) => {
  expect(getDisplayBadge(type)?.type).toBe(ofType);
  expect(getBadgeV2({type, text: '10% less'}).type).toBe(ofRecord);
});
