import {createContext, type ReactNode, useLayoutEffect, useState} from 'react';
import {addCover} from '#/platform/meantPresses';

/** The sheet or dialog that something is in. */
export const CoverContext = createContext<object | undefined>(undefined);

/** Around what lies over the whole screen while it is up: nothing below it can be pressed. */
export function Cover({isUp, children}: {isUp: boolean; children: ReactNode}) {
  const [cover] = useState(() => ({}));
  useLayoutEffect(() => (isUp ? addCover(cover) : undefined), [isUp, cover]);
  return <CoverContext value={cover}>{children}</CoverContext>;
}
