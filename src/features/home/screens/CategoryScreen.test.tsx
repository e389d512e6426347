import {act, screen} from '@testing-library/react';
import type {SectionModel} from '#/components/products/sectionModel';
import {getCurrentScreen, navigate, navigateBack} from '#/core/navigation';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {openCard} from '../components/sections/openCard';
import {CategoryScreen} from './CategoryScreen';

const categories = {
  gas: {uuid: 'gas', name: 'Gas', productUuids: ['colibri']},
  power: {uuid: 'power', name: 'Luz', productUuids: ['serrana']},
};
const section = {
  categories,
  products: [
    {uuid: 'colibri', title: 'Gas Colibrí'},
    {uuid: 'serrana', title: 'Luz Serrana'},
  ],
  categoryProductDisplayType: 'ROW',
} as unknown as SectionModel;

test('a link to a category closes neither an open bill form nor the category below it', () => {
  renderRoutes(createSignedInStore(), [
    {name: 'Home'},
    {name: 'CategoryScreen', getComponent: () => CategoryScreen},
    {name: 'BillPayment'},
  ]);
  act(() => openCard(categories.gas, section));
  act(() => void navigate({routeName: 'BillPayment', params: {title: 'Gas'}}));
  act(() => openCard(categories.power, section));
  screen.getByText('Luz Serrana');

  act(() => void navigateBack());
  expect(getCurrentScreen()?.name).toBe('BillPayment');
  act(() => void navigateBack());
  screen.getByText('Gas Colibrí');
  expect(screen.queryByText('Luz Serrana')).toBeNull();
});
