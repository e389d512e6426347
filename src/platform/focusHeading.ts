import type {Text} from 'react-native';

/** Whether nothing has it but another heading, or what lies on a screen behind. */
const isFocusFree = () =>
  document.activeElement === document.body ||
  !!document.activeElement?.closest('h1, h2, [aria-hidden=true]');

/**
 * Leads a screen reader to a heading, and gives the browser's page the screen's name, if it is given.
 * A field or button of the screen that has the focus keeps it.
 */
export function focusHeading(text: Text, name?: Text) {
  if (name) {
    // In a wide window the app stands in a frame of our own page.
    const page = window.frameElement?.ownerDocument ?? document;
    page.title = (name as unknown as HTMLElement).textContent;
  }
  if (isFocusFree()) {
    const heading = text as unknown as HTMLElement;
    heading.tabIndex = -1;
    heading.focus({preventScroll: true});
  }
}
