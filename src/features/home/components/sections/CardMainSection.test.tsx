import {fireEvent, render, screen} from '@testing-library/react';
import type {CardMainSectionType} from '#/api/types/home';
import type {CardItem} from '#/components/products/cardItem';
import {CardMainSection} from './CardMainSection';

const ignore = () => {};

test.each<[CardMainSectionType, Partial<CardItem>, string]>([
  ['GRID', {name: 'Power'}, 'Power'],
  [
    'PILL_LIST',
    {
      title: 'Luz Serrana',
      secondaryText: {text: 'home'},
      billPresetProperties: {amount: {amountE5: 148_600_000, currencyCode: 'MXN'}},
    },
    'Luz Serrana, home, $1,486.00',
  ],
  [
    'INDIVIDUAL_PRODUCTS',
    {
      title: 'Sofa',
      iconBadge: 'New',
      priceProperties: {price: 7899, formattedPrice: '$7,899.00', reducedPrice: 6000},
      badgeV2: {type: 'MARKETPLACE_ZERO_APR', text: 'No interest'},
    },
    'Sofa, $7,899.00 to $6,000.00, New, No interest',
  ],
  ['LIST', {title: 'Shop', subtitle: 'Clothes', badge: 'VIP'}, 'Shop, Clothes, vip'],
])(
  'in a section of the type %s, the accessible name of a card contains all its text',
  (sectionType, card, name) => {
    render(
      <CardMainSection
        cardItems={[{uuid: 'card', ...card}]}
        isLastSection
        onCardClick={ignore}
        onClickOverride={ignore}
        sectionTitle=""
        sectionType={sectionType}
      />,
    );
    const buttons = screen.getAllByRole('button');
    expect(buttons.map(button => button.getAttribute('aria-label'))).toEqual([name]);
  },
);

test('pressing a disabled card calls `onClickOverride` with its name instead of opening it', () => {
  const onCardClick = jest.fn();
  const onClickOverride = jest.fn();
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
      onCardClick={onCardClick}
      onClickOverride={onClickOverride}
      sectionTitle=""
      sectionType="GRID"
    />,
  );
  for (const card of screen.getAllByRole('button')) {
    fireEvent.click(card);
  }
  expect(onCardClick.mock.calls).toEqual([[cardItems[0]]]);
  expect(onClickOverride.mock.calls).toEqual([['Airline'], ['Loans'], ['']]);
});
