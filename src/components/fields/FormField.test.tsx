import {act, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {FormField} from './FormField';

function CodeField() {
  const [code, setCode] = useState('');
  return (
    <FormField
      autoFocus
      error="Too short"
      isSubmitted={false}
      label="Code"
      onChangeText={setCode}
      value={code}
    />
  );
}

test('after a press outside of a field, its error appears when the press ends', async () => {
  render(<CodeField />);
  const field = screen.getByRole('textbox');
  fireEvent.change(field, {target: {value: '12'}});
  fireEvent.mouseDown(document.body);
  act(() => field.blur());
  expect(screen.queryByText('Too short')).toBeNull();
  fireEvent.mouseUp(document.body);
  await screen.findByText('Too short');
});
