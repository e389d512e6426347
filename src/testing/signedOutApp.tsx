import {act, cleanup, fireEvent, render} from '@testing-library/react';
import {Provider, useSelector} from 'react-redux';
import {getGate} from '#/app/gate';
import {getCurrentScreen} from '#/core/navigation';
import {WrappedLoggedOutNavigatorContainer} from '#/features/onboarding/LoggedOutNavigator';
import {hasLoadedStoredToken} from '#/session/auth/actions';
import {fastClock} from './fastClock';
import {sandbox} from './sandbox';
import {createStore} from './store';

const SignedOutSide = () =>
  useSelector(getGate) === 'LOGGED_OUT' ? <WrappedLoggedOutNavigatorContainer /> : null;

/**
 * Returns the elements that the user can reach. Covered screens stay in the document, and an alert covers
 * everything else.
 */
const findVisible = <Type extends Element>(selector: string) => {
  const container = document.querySelector('dialog') ?? document.getElementById('root');
  return [...(container?.querySelectorAll<Type>(selector) ?? [])].filter(
    element => !element.closest('[aria-hidden="true"], [style*="display: none"]'),
  );
};

const getName = (element: Element) =>
  (element.getAttribute('aria-label') ?? element.textContent ?? '').replace('﹡', '');

const findButton = (name: RegExp) =>
  findVisible<HTMLButtonElement>('button, [role="radio"]').findLast(
    button => !button.disabled && name.test(getName(button)),
  );

// React records a stack trace for each element, which takes a quarter of the time.
Error.stackTraceLimit = 0;

/** The app as a signed-out user sees it, with its real screens. Simulations press its buttons. */
export const signedOutApp = {
  store: undefined as never as ReturnType<typeof createStore>,

  /** Starts the app. If it was open, everything that it was doing ends. */
  async open() {
    cleanup();
    fastClock.endApp();
    sandbox.closeConnections();
    document.body.replaceChildren();
    const root = document.createElement('div');
    root.id = 'root';
    document.body.append(root);
    const store = createStore();
    signedOutApp.store = store;
    store.dispatch(hasLoadedStoredToken());
    render(
      <Provider store={store}>
        <SignedOutSide />
      </Provider>,
      {container: root},
    );
    await signedOutApp.wait(0.1);
  },

  wait: (seconds: number) => act(() => fastClock.wait(seconds)),

  /** Dispatches what a picker dispatches, because pickers need a real layout. */
  choose: (action: {type: string}) => act(async () => void signedOutApp.store.dispatch(action)),

  /** Returns the name of the current screen, or of the gate that replaces all screens, such as "LOGGED_IN". */
  getScreen() {
    const gate = getGate(signedOutApp.store.getState());
    return gate === 'LOGGED_OUT' ? getCurrentScreen()?.name : gate;
  },

  getText: () =>
    findVisible('h2, p, [dir="auto"]')
      .map(({textContent}) => textContent)
      .join(' | '),

  /** Returns the texts in the visible fields, by the names of the fields. */
  getFields: (): Record<string, string> =>
    Object.fromEntries(
      findVisible<HTMLInputElement>('input').map(field => [getName(field), field.value]),
    ),

  /** Types these texts into the visible fields with these names, unless they are locked. */
  type(texts: Record<string, string>) {
    for (const field of findVisible<HTMLInputElement>('input')) {
      const text = texts[getName(field)];
      if (text !== undefined && text !== field.value && !field.readOnly) {
        fireEvent.change(field, {target: {value: text}});
      }
    }
  },

  /** Presses the last button with this name. Returns false if there is none. */
  async press(name: RegExp, secondsUntilNextPress = 0.4): Promise<boolean> {
    const button = findButton(name);
    if (button) {
      fireEvent.click(button);
      await signedOutApp.wait(secondsUntilNextPress);
    }
    return button !== undefined;
  },

  /** Types a PIN on the keypad. Returns false if the keypad is locked. */
  async typePin(pin: string): Promise<boolean> {
    const keys = [...pin].map(digit => findButton(new RegExp(`^${digit}$`)));
    for (const key of keys) {
      key && fireEvent.click(key);
    }
    await signedOutApp.wait(0.4);
    return !keys.includes(undefined);
  },
};
