import type {Text} from 'react-native';

/** Whether nothing has it but another heading, or what lies on a screen behind. */
const isFocusFree = () =>
  document.activeElement === document.body ||
  !!document.activeElement?.closest('h1, h2, [aria-hidden=true]');

/**
 * Leads a screen reader to the heading of a screen, and names the browser's page after it. A field
 * or button of the screen that has the focus keeps it.
 */
export function focusHeading(text: Text) {
  const heading = text as unknown as HTMLElement;
  // In a wide window the app stands in a frame of our own page.
  const page = window.frameElement?.ownerDocument ?? document;
  page.title = heading.textContent;
  if (isFocusFree()) {
    heading.tabIndex = -1;
    heading.focus({preventScroll: true});
  }
}
