import type {Discount} from '#/api/types/home';
import {calculateDiscountAmount, getEstimatedDeliveryRange} from './utilities';

const rule = (type: Discount['rule']['type'], value: number): Discount => ({rule: {type, value}});

test.each([
  [150, [rule('percentage', 10), rule('fixed', 5000)]],
  [150, [rule('fixed', 5000), rule('percentage', 10)]],
  [1100, [rule('percentage', 60), rule('percentage', 50)]],
  [0, [rule('free_shipping', 0)]],
  [0, undefined],
])('$%d come off a price of $1000', (amount, discounts) => {
  expect(calculateDiscountAmount(1000, discounts)).toBe(amount);
});

test.each([
  ['2026-12-28T12:00', 'es', '4 ene 2027 - 11 ene 2027'],
  ['2026-12-20T12:00', 'en', 'Dec 27, 2026 - Jan 3, 2027'],
])('an order of %s arrives within two weeks', (now, locale, range) => {
  jest.useFakeTimers({now: new Date(now)});
  expect(getEstimatedDeliveryRange(locale)).toBe(range);
  jest.useRealTimers();
});
