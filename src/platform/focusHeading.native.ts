import {AccessibilityInfo, type Text, TextInput} from 'react-native';

/** When the screen reader's focus last moved to a heading. */
export let lastFocusedAt = 0;

/** Moves the screen reader's focus to a heading, unless the user is in a text field. */
export function focusHeading(heading: Text, _name?: Text) {
  if (!TextInput.State.currentlyFocusedInput()) {
    lastFocusedAt = Date.now();
    AccessibilityInfo.sendAccessibilityEvent(heading, 'focus');
  }
}
