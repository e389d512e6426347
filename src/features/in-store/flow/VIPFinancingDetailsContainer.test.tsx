import {render} from '@testing-library/react';
import {VIPFinancingDetailsContainer} from './VIPFinancingDetailsContainer';

test.each([
  ['0% a 12%', '0%vip- 12%'],
  ['0% to 12%', '0%vip- 12%'],
  ['12%', '12%vip'],
  ['0% a 3 meses', '0% a 3 mesesvip'],
])('in the cost "%s", the badge is next to the lowest value', (value, text) => {
  const {container} = render(
    <VIPFinancingDetailsContainer badge="VIP_WITH_ICON" label="" value={value} />,
  );
  expect(container.textContent).toBe(text);
});
