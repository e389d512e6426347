import {fireEvent, render, screen} from '@testing-library/react';
import type {UseEverywhereTransaction} from '#/api/types/useEverywhere';
import {ServerActionsProvider} from '#/components/serverActions';
import {DatedRow} from './DatedRow';
import {toFlatListDatedListItem} from './toFlatListDatedListItem';

const start = jest.fn();

function show(members: Partial<UseEverywhereTransaction>) {
  const transaction: UseEverywhereTransaction = {
    key: '1',
    description: 'Café',
    time: '08:15',
    amount: {displayValue: '$94.00'},
    isVoided: false,
    type: 'VIRTUAL_PURCHASE',
    ...members,
  };
  const [day] = toFlatListDatedListItem([{date: 'Today', transactions: [transaction]}]);
  const list = (isLoading: boolean) => (
    <ServerActionsProvider start={start}>
      {day?.items.map(item => (
        <DatedRow isLoading={isLoading} item={item} key={item.key} />
      ))}
    </ServerActionsProvider>
  );
  const {container, rerender} = render(list(false));
  return {container, load: () => rerender(list(true))};
}

const details = {type: 'GO_TO_USE_EVERYWHERE_TXN', payload: '1', label: 'Details'};
const finance = {type: 'FINANCE_USE_EVERYWHERE_TXN', payload: '1', label: 'Finance'};

test.each([
  [{time: null}, 'Café$94.00'],
  [{isVoided: true}, 'Café · 08:15$94.00\u00A0Transaction canceled'],
  [{isVoided: true, amount: {displayValue: ''}}, 'Café · 08:15'],
  [{cta: finance}, 'Café · 08:15$94.00Finance'],
  [{cta: details}, 'Café · 08:15$94.00'],
])('a transaction with %j reads "%s"', (members, text) => {
  expect(show(members).container.textContent).toBe(text);
});

test('pressing a row and pressing its button start different actions', () => {
  const {load} = show({onDisplayPress: details, cta: finance});
  fireEvent.click(screen.getByRole('button', {name: /Café/}));
  fireEvent.click(screen.getByRole('button', {name: 'Finance'}));
  expect(start.mock.calls).toEqual([[{action: details}], [{action: finance}]]);
  load();
  expect(screen.getByRole('button', {name: 'Finance'}).getAttribute('aria-busy')).toBe('true');
});
