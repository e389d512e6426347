import {pressedAt} from '#/platform/presses';

/** How long iOS needs to close a sheet. */
const CLOSING_MS = 500;

let openedAt = -Infinity;
let closedAt = Infinity;

/**
 * Whether a sheet that isn't rendered by the app covers it, for example the one for sharing or a bank's page. A
 * later press in the app shows that the sheet has closed, even if `showNativeSheet` got no result.
 */
export const isNativeSheetOpen = (): boolean =>
  openedAt >= pressedAt && performance.now() < closedAt;

/** Opens a sheet of the system or of an outside service, and returns its result. */
export async function showNativeSheet<Result>(open: () => Promise<Result>): Promise<Result> {
  openedAt = performance.now();
  closedAt = Infinity;
  try {
    return await open();
  } finally {
    closedAt = performance.now() + CLOSING_MS;
  }
}
