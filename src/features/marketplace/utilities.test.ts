import type {Discount} from '#/api/types/home';
import {calculateDiscountAmount, getEstimatedDeliveryRange} from './utilities';

const rule = (type: Discount['rule']['type'], value: number): Discount => ({rule: {type, value}});

test.each([
  [150, [rule('percentage', 10), rule('fixed', 5000)]],
  [150, [rule('fixed', 5000), rule('percentage', 10)]],
  [1100, [rule('percentage', 60), rule('percentage', 50)]],
  [0, [rule('free_shipping', 0)]],
  [0, undefined],
])('a discount of $%d is calculated for a price of $1000', (amount, discounts) => {
  expect(calculateDiscountAmount(1000, discounts)).toBe(amount);
});

test('the estimated delivery is based on the date in Mexico', () => {
  jest.useFakeTimers({now: new Date('2026-12-21T03:00Z')});
  expect(getEstimatedDeliveryRange()).toBe('27 December, 2026 - 03 January, 2027');
  jest.useRealTimers();
});
