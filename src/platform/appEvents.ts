/** Reports to an advertising network which of its ads were successful. Does nothing in a browser. */
export const appEvents = {
  async start(): Promise<void> {},
  async setTrackingAllowed(_isAllowed: boolean): Promise<void> {},
  async logEvent(_name: string, _value: number, _params: Record<string, string>): Promise<void> {},
};
