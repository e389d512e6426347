import {render, screen} from '@testing-library/react';
import {wait} from '#/testing/wait';
import {FlatButton} from './FlatButton';

const createButton = (text: string, loading = false) => (
  <FlatButton isGuarded loading={loading} onPress={() => {}} text={text} />
);

const ignoresTaps = () => getComputedStyle(screen.getByRole('button')).pointerEvents === 'none';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a guarded button ignores taps until its label has been visible for 700 ms', async () => {
  const {rerender} = render(createButton('Continue'));
  for (const next of [
    createButton('Confirm'),
    createButton('Confirm', true),
    createButton('Confirm'),
  ]) {
    await wait(1000);
    rerender(next);
    await wait(600);
    expect(ignoresTaps()).toBe(true);
    await wait(200);
    expect(ignoresTaps()).toBe(false);
  }
});
