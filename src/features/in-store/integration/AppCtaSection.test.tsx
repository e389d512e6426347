import {fireEvent, render, screen} from '@testing-library/react';
import {wait} from '#/testing/wait';
import {AppCtaSection} from './AppCtaSection';

const url = 'https://shop.example/app';

test.each([
  ['an app that opens', 'Uber Eats', url, {}, ['_APP']],
  ['an app that is not installed', 'Uber Eats', url, null, ['_FAILURE', '_WEBSITE']],
  ['only an address', 'Constructor', url, {}, ['_WEBSITE']],
  ['no address', 'Uber Eats', null, {}, ['_MISSING']],
])(
  'the button for a merchant with %s reports the right analytics events',
  async (_, merchantName, deepLinkUrl, page, events) => {
    jest.useFakeTimers();
    const open = jest.spyOn(window, 'open').mockReturnValue(page as Window | null);
    const emitEventAnalytics = jest.fn();
    render(
      <AppCtaSection
        amount="$50.00"
        deepLinkUrl={deepLinkUrl}
        emitEventAnalytics={emitEventAnalytics}
        hasCard={false}
        inStore={false}
        merchantDetails={null}
        merchantName={merchantName}
        setClicked={jest.fn()}
        setShowModal={jest.fn()}
        showModal={false}
      />,
    );
    const name = deepLinkUrl ? `Buy in the ${merchantName} app` : 'Continue shopping';
    fireEvent.click(screen.getByRole('button', {name}));
    await wait();
    const names = emitEventAnalytics.mock.calls.map(([event]) => event.name);
    expect(names).toEqual(events.map(ending => `OTT_CHECKOUT_DEEPLINK${ending}`));
    expect(open.mock.calls.every(([address]) => address === url)).toBe(true);
  },
);
