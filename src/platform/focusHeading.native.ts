import {AccessibilityInfo, type Text, TextInput} from 'react-native';

/** When a screen reader was last led to a heading. */
export let ledAt = 0;

/** Leads a screen reader to the heading of a screen. A field that has the focus keeps it. */
export function focusHeading(heading: Text, _name?: Text) {
  if (!TextInput.State.currentlyFocusedInput()) {
    ledAt = Date.now();
    AccessibilityInfo.sendAccessibilityEvent(heading, 'focus');
  }
}
