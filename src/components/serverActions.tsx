import {createContext, type ReactElement, type ReactNode, useContext} from 'react';
import type {ServerAction} from '#/api/types/serverAction';
import type {EventNameWith} from '#/core/analytics';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';

export type ServerActionEventName = EventNameWith<{ACTION_TYPE?: string}>;

export interface ServerActionPress {
  action: ServerAction;
  /** The analytics event to log when the button is pressed. Only some types of action log it. */
  analyticsEventName?: ServerActionEventName;
  /** The parameter of the analytics event that contains the type of the action. */
  analyticsParameterKey?: 'ACTION_TYPE';
  /** The uuid of the inbox notification that contains the button. */
  notificationUuid?: string;
}

type StartServerAction = (press: ServerActionPress) => void;

const StartServerActionContext = createContext<StartServerAction>(() => {
  throw new InvalidApplicationStateError('Pressed a server action outside of its provider');
});

type ServerActionsProviderProps = {start: StartServerAction; children: ReactNode};

/**
 * Provides `start` to all `ActionComponent`s. This function runs an action that the back end has chosen for a
 * button. It comes from the app, because this folder can't import the features that it opens.
 */
export function ServerActionsProvider({start, children}: ServerActionsProviderProps) {
  return <StartServerActionContext value={start}>{children}</StartServerActionContext>;
}

type ActionComponentProps = ServerActionPress & {children: (onPress: () => void) => ReactElement};

/** Calls `children` with the `onPress` function for a button whose action comes from the back end. */
export function ActionComponent({children, ...press}: ActionComponentProps) {
  const start = useContext(StartServerActionContext);
  return children(() => start(press));
}
