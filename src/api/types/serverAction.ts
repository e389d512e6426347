/** What a button does whose meaning the back end decides. */
export interface ServerAction {
  type: string;
  label?: string;
  /** What the action is about: an address, an identifier or a text, as its type says. */
  payload?: string | null;
}
