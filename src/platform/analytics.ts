/** The analytics service. Does nothing in a browser. */
export const analytics = {
  logEvent(_name: string, _params?: Record<string, unknown>) {},
  setUserId(_userId: string) {},
  setUserProperties(_properties: Record<string, string | null>) {},
};
