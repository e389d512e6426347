import type {Text} from 'react-native';

/** True if nothing has the focus, or only another heading or an element of a covered screen. */
const canHeadingTakeFocus = () =>
  document.activeElement === document.body ||
  !!document.activeElement?.closest('h1, h2, [aria-hidden=true]');

/**
 * Moves the focus to a heading, so that a screen reader reads it. If a field or button of the current screen
 * has the focus, leaves it there. Also copies the text of `name` to the title of the browser's page.
 */
export function focusHeading(text: Text, name?: Text) {
  if (name) {
    // In a wide browser window, the app runs in a frame. The title belongs to the page around that frame.
    const page = window.frameElement?.ownerDocument ?? document;
    page.title = (name as unknown as HTMLElement).textContent;
  }
  if (canHeadingTakeFocus()) {
    const heading = text as unknown as HTMLElement;
    heading.tabIndex = -1;
    heading.focus({preventScroll: true});
  }
}
