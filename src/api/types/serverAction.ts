/** What a button does, as decided by the back end. */
export interface ServerAction {
  type: string;
  label?: string;
  /** What the action is about: an address, an identifier or a text, as its type says. */
  payload?: string | null;
}
