import {fireEvent, render, screen} from '@testing-library/react';
import {Input} from '#/components/fields/Input';
import {ItemPickerV2} from '#/components/fields/ItemPickerV2';
import {wait} from '#/testing/wait';

test('screen readers read an error together with its field', () => {
  const {rerender} = render(<Input error="Some digits are missing" label="Card number" v2 />);
  const field = screen.getByRole('textbox', {
    name: 'Card number',
    description: 'Some digits are missing',
  });
  expect(field.getAttribute('aria-invalid')).toBe('true');

  rerender(<Input label="Card number" v2 />);
  expect(screen.queryByRole('alert')).toBeNull();
  expect(field.getAttribute('aria-invalid')).toBeNull();
});

test('a field keeps the focus when the user submits its text with Enter', async () => {
  jest.useFakeTimers();
  const submit = jest.fn();
  render(<Input autoFocus label="Code" onSubmitEditing={submit} v2 />);
  fireEvent.keyDown(screen.getByRole('textbox'), {key: 'Enter'});
  await wait();
  expect(submit).toHaveBeenCalledTimes(1);
  expect(document.activeElement).toBe(screen.getByRole('textbox'));
});

test('an empty picker shows an error after the form was submitted', () => {
  const picker = {inputLabel: 'State', items: ['Jalisco'], onValueChange: () => {}};
  const {rerender} = render(<ItemPickerV2 {...picker} />);
  expect(screen.queryByRole('alert')).toBeNull();
  rerender(<ItemPickerV2 {...picker} submitted />);
  expect(screen.getByRole('alert')).toBeTruthy();
  rerender(<ItemPickerV2 {...picker} submitted value="Jalisco" />);
  expect(screen.queryByRole('alert')).toBeNull();
});
