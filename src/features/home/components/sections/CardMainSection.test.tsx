import {fireEvent, render, screen} from '@testing-library/react';
import {CardMainSection} from './CardMainSection';

test('a card that is offered only to people with credit says its name and opens nothing', () => {
  const open = jest.fn();
  const refuse = jest.fn();
  const cardItems = [
    {uuid: '1', title: 'Shop'},
    {uuid: '2', title: 'Airline', disabled: true},
    {uuid: '3', name: 'Loans', disabled: true},
    {uuid: '4', disabled: true},
  ];
  render(
    <CardMainSection
      cardItems={cardItems}
      isLastSection
      onCardClick={open}
      onClickOverride={refuse}
      sectionTitle=""
      sectionType="GRID"
    />,
  );
  for (const card of screen.getAllByRole('button')) {
    fireEvent.click(card);
  }
  expect(open.mock.calls).toEqual([[cardItems[0]]]);
  expect(refuse.mock.calls).toEqual([['Airline'], ['Loans'], ['']]);
});
