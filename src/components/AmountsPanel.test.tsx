import {act, render, screen} from '@testing-library/react-native';
import {AmountsPanel} from '#/components/AmountsPanel';
import {MultiplatformPressable} from '#/components/MultiplatformPressable';

const option = (amountE5: number) => ({
  amount: {amountE5, currencyCode: 'MXN'},
  display: {displayValue: `$${amountE5 / 100000}`},
});
const amounts = [option(50000000), option(50000000), option(70000000)];

const chips = () => screen.UNSAFE_getAllByType(MultiplatformPressable).map(chip => chip.props);
const chosen = () => chips().map(chip => chip['aria-checked']);

test('the pressed amount is chosen, also beside an equal one, until the caller says another', () => {
  const onClick = jest.fn();
  const panel = {amounts, onClick, isSelectable: true};
  const {rerender} = render(<AmountsPanel {...panel} />);
  expect(chosen()).toEqual([false, false, false]);

  act(() => chips()[1]?.onPress());
  expect(onClick.mock.calls).toEqual([[amounts[1]]]);
  expect(chosen()).toEqual([false, true, false]);

  rerender(<AmountsPanel {...panel} selected={amounts[2]} />);
  act(() => chips()[0]?.onPress());
  expect(chosen()).toEqual([false, false, true]);
});
