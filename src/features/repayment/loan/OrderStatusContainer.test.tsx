import {act, fireEvent, render, screen} from '@testing-library/react';
import {OrderStatusContainer} from './OrderStatusContainer';

const DAY_MS = 24 * 60 * 60 * 1000;
const openPage = jest.spyOn(window, 'open').mockReturnValue({} as Window);

const show = (order: Partial<Parameters<typeof OrderStatusContainer>[0]>) =>
  render(
    <OrderStatusContainer
      fulfillmentStatus="shipped"
      orderCreatedAt={new Date().toISOString()}
      orderId="order_1"
      {...order}
    />,
  );

beforeEach(() => {
  openPage.mockClear();
  // In Mexico, this is still the evening of 20 January.
  jest.useFakeTimers({now: new Date('2026-01-21T03:00Z')});
});
afterEach(() => jest.useRealTimers());

test.each([
  [0, undefined, undefined, 'Jan 27 - Feb 3'],
  [0, 2, undefined, 'Jan 22 - Jan 29'],
  [0, 3, 5, 'Jan 23 - Jan 25'],
  [30, 3, 5, 'Jan 20 - Jan 23'],
])(
  '%d days after the order, with a delivery time of %s to %s days, delivery is expected %s',
  (age, min, max, window) => {
    const orderCreatedAt = new Date(Date.now() - age * DAY_MS).toISOString();
    show({orderCreatedAt, minDeliveryDays: min, maxDeliveryDays: max});
    screen.getByText(`Estimated delivery: ${window}`);
  },
);

test.each([
  ['shipped', 'https://parcels.example/1', 'Track', 'https://parcels.example/1'],
  ['shipped', 'MX77', 'Track', 'tracking%20order%20order_1'],
  ['fulfilled', undefined, 'Track', 'tracking%20order%20order_1'],
  ['failed', 'https://parcels.example/1', 'Get help', 'help%20with%20order%20order_1'],
])(
  'an order with status %s and tracking link %s has the button "%s", which opens %s',
  async (fulfillmentStatus, trackingLink, button, page) => {
    show({fulfillmentStatus, trackingLink});
    fireEvent.click(screen.getByRole('button', {name: button}));
    await act(async () => {});
    expect(openPage.mock.calls[0]?.[0]).toContain(page);
  },
);

test('a delivered order shows the date of its delivery', () => {
  show({fulfillmentStatus: 'delivered', deliveredAt: '2026-01-18'});
  screen.getByText('Delivered at Jan 18, 2026');
  expect(screen.queryByRole('button')).toBeNull();
  const {container} = show({fulfillmentStatus: 'returned'});
  expect(container.textContent).toBe('');
});
