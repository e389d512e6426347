/**
 * Sends events to Facebook, so that it can measure the success of the app's ads. Does nothing in a browser.
 */
export const appEvents = {
  async start(): Promise<void> {},
  async setTrackingAllowed(_isAllowed: boolean): Promise<void> {},
  async logEvent(_name: string, _value: number, _params: Record<string, string>): Promise<void> {},
};
