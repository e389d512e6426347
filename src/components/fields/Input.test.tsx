import {fireEvent, render, screen} from '@testing-library/react';
import {Input} from '#/components/fields/Input';
import {ItemPickerV2} from '#/components/fields/ItemPickerV2';

test('a field tells what is wrong with it, until nothing is', () => {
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

test('who submits a text with Enter stays in its field', async () => {
  const submit = jest.fn();
  render(<Input autoFocus label="Code" onSubmitEditing={submit} v2 />);
  fireEvent.keyDown(screen.getByRole('textbox'), {key: 'Enter'});
  await new Promise(resolve => setTimeout(resolve, 10));
  expect(submit).toHaveBeenCalledTimes(1);
  expect(document.activeElement).toBe(screen.getByRole('textbox'));
});

test('a picker asks for a choice once its form is submitted without one', () => {
  const picker = {inputLabel: 'State', items: ['Jalisco'], onValueChange: () => {}};
  const {rerender} = render(<ItemPickerV2 {...picker} />);
  expect(screen.queryByRole('alert')).toBeNull();
  rerender(<ItemPickerV2 {...picker} submitted />);
  expect(screen.getByRole('alert')).toBeTruthy();
  rerender(<ItemPickerV2 {...picker} submitted value="Jalisco" />);
  expect(screen.queryByRole('alert')).toBeNull();
});
