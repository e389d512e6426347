import {fireEvent, screen} from '@testing-library/react';
import {wait} from './wait';

/** Presses the button with this name, and waits until the next screen has opened. */
export async function press(name: string | RegExp, role = 'button') {
  fireEvent.click(screen.getByRole(role, {name}));
  await wait(500);
}
