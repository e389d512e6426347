/**
 * Sends events to Facebook, which measures with them how successful the app's ads are. Does nothing in a
 * browser.
 */
export const appEvents = {
  async start(): Promise<void> {},
  async setTrackingAllowed(_isAllowed: boolean): Promise<void> {},
  async logEvent(_name: string, _value: number, _params: Record<string, string>): Promise<void> {},
};
