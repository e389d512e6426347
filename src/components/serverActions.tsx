import {createContext, type ReactElement, type ReactNode, useContext} from 'react';
import type {ServerAction} from '#/api/types/serverAction';
import type {EventNameWith} from '#/core/analytics';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';

export type ServerActionEventName = EventNameWith<{ACTION_TYPE?: string}>;

export interface ServerActionPress {
  action: ServerAction;
  /** The event to log. Only some types of action log it. */
  analyticsEventName?: ServerActionEventName;
  /** The name of that event's one parameter. */
  analyticsParameterKey?: 'ACTION_TYPE';
  /** The inbox notification that contains the button. */
  notificationUuid?: string;
}

type StartServerAction = (press: ServerActionPress) => void;

const StartServerActionContext = createContext<StartServerAction>(() => {
  throw new InvalidApplicationStateError('Pressed a server action outside of its provider');
});

type ServerActionsProviderProps = {start: StartServerAction; children: ReactNode};

/** Server actions open features, which this folder can't import. So the app passes in `start`. */
export function ServerActionsProvider({start, children}: ServerActionsProviderProps) {
  return <StartServerActionContext value={start}>{children}</StartServerActionContext>;
}

type ActionComponentProps = ServerActionPress & {children: (onPress: () => void) => ReactElement};

/** Passes its child the press handler of a server action. */
export function ActionComponent({children, ...press}: ActionComponentProps) {
  const start = useContext(StartServerActionContext);
  return children(() => start(press));
}
