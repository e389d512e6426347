import type {Page} from 'playwright-core';
import {journey, press, signIn} from './support';

interface ReactNode {
  child: ReactNode | null;
  memoizedProps: {store?: {dispatch(action: {type: string}): void}} | null;
}

/** What a request for a loan does when it is refused until the person has proved who they are. */
const refuseLoan = (page: Page) =>
  page.evaluate(() => {
    const root = Object.entries(document.getElementById('root') ?? {});
    let node = root.find(([key]) => key.startsWith('__reactContainer'))?.[1] as ReactNode | null;
    while (node && !node.memoizedProps?.store) {
      node = node.child;
    }
    node?.memoizedProps?.store?.dispatch({
      type: 'transactionBlockingAction/SHOW_INTERSTITIAL_SCREEN',
    });
  });

journey('A refused loan: the right code frees the person', async person => {
  const {page, expectError} = person;
  expectError(/400/);
  await signIn(person);
  const code = page.getByRole('textbox', {name: 'Verification Code'});
  await refuseLoan(page);
  await code.waitFor();

  // The screen draws no way back, but the browser has one.
  await page.goBack();
  await code.waitFor({state: 'detached'});

  await refuseLoan(page);
  await code.fill('000000');
  await press(page, 'Ready');
  await page.getByText('Wrong code. Check it and try again.').waitFor();
  await code.fill('123456');
  await press(page, 'Ready');
  await code.waitFor({state: 'detached'});
});

journey(
  'A refused loan: some have to wait instead',
  async person => {
    const {page} = person;
    await signIn(person);
    await refuseLoan(page);
    await page.getByText('We detected irregularities in your account').waitFor();
    await press(page, 'Got it');
    await page.getByRole('dialog').waitFor({state: 'detached'});
  },
  {phone: '5512349977'},
);
