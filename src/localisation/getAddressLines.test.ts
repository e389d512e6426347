import {getAddressLines} from './getAddressLines';

const town = {colony: 'Centro', postalCode: '72000', city: 'Puebla', state: 'Puebla'};

test.each([
  [
    {...town, street: 'Agaves', buildingNumber: '12', interiorNumber: '4B', reference: 'Azul'},
    ['Agaves 12, 4B', 'Centro', '72000 Puebla, Puebla', 'Azul'],
  ],
  [{...town, street: 'Agaves', colony: null}, ['Agaves', '72000 Puebla, Puebla']],
  [{}, []],
])('the lines of an address leave out missing parts', (address, lines) => {
  expect(getAddressLines(address)).toEqual(lines);
});
