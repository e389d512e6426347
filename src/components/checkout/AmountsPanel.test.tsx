import {fireEvent, render, screen} from '@testing-library/react';
import {AmountsPanel} from '#/components/checkout/AmountsPanel';

const option = (amountE5: number) => ({
  amount: {amountE5, currencyCode: 'MXN'},
  display: {displayValue: `$${amountE5 / 100000}`},
});
const amounts = [option(50000000), option(50000000), option(70000000)];

const getOptions = () => screen.getAllByRole('radio');
const getSelection = () => getOptions().map(chip => chip.getAttribute('aria-checked') === 'true');
const press = (index: number) => fireEvent.click(getOptions()[index] as HTMLElement);

test('a press selects only one of two equal amounts', () => {
  const onClick = jest.fn();
  const panel = {amounts, onClick};
  const {rerender} = render(<AmountsPanel {...panel} />);
  expect(getSelection()).toEqual([false, false, false]);

  press(1);
  expect(onClick.mock.calls).toEqual([[amounts[1]]]);
  expect(getSelection()).toEqual([false, true, false]);

  rerender(<AmountsPanel {...panel} selected={amounts[2]} />);
  press(0);
  expect(getSelection()).toEqual([false, false, true]);
});
