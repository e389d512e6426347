/** What a button does whose meaning the back end decides. */
export interface ServerAction {
  type: string;
  label?: string;
  payload?: Record<string, unknown>;
}
