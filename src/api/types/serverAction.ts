/** The action of a button, chosen by the back end. */
export interface ServerAction {
  type: string;
  label?: string;
  /** A URL, an id or a text, depending on `type`. */
  payload?: string | null;
}
