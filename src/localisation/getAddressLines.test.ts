import {getAddressLines} from './getAddressLines';

const town = {colony: 'Centro', postalCode: '72000', city: 'Puebla', state: 'Puebla'};

test.each([
  [
    {...town, street: 'Ñandú', buildingNumber: '12b', interiorNumber: '4b', reference: 'Azul'},
    ['ÑANDÚ 12b, 4B', 'CENTRO, ', '72000 PUEBLA, PUEBLA', 'AZUL', ''],
  ],
  [{}, [' , ', ', ', ' , ', '', '']],
])('the lines of an address are in capitals, with all separators', (address, lines) => {
  expect(getAddressLines(address)).toEqual(lines);
});
