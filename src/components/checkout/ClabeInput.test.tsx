import {fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {ClabeInput} from './ClabeInput';

function Form() {
  const [clabe, setClabe] = useState('');
  return <ClabeInput onChange={setClabe} value={clabe} />;
}

test.each([
  ['646180155123400101', undefined],
  ['646 180 15512340010 1', undefined],
  ['646-180-15512340010-1', undefined],
  // The first number has one wrong digit. In the second, two digits are swapped.
  ['646180155123400102', /digit is wrong/],
  ['646180155213400101', /digit is wrong/],
  ['64618015512340010', /18 digits/],
  ['6461801551234001011', /18 digits/],
  ['64618015512340010l', /18 digits/],
])('for the CLABE %s, the field shows the error %s', (typed, error) => {
  render(<Form />);
  const field = screen.getByRole('textbox');
  fireEvent.focus(field);
  fireEvent.change(field, {target: {value: typed}});
  fireEvent.blur(field);
  expect(screen.queryByRole('alert')?.textContent ?? '').toMatch(error ?? /^$/);
});
