/** The analytics service. A browser has none: what is reported here goes nowhere. */
export const analytics = {
  logEvent(_name: string, _params?: Record<string, unknown>) {},
  setUserId(_userId: string) {},
  setUserProperties(_properties: Record<string, string | null>) {},
};
