import {AccessibilityInfo, type Text, TextInput} from 'react-native';

/** Leads a screen reader to the heading of a screen. A field that has the focus keeps it. */
export function focusHeading(heading: Text, _name?: Text) {
  if (!TextInput.State.currentlyFocusedInput()) {
    AccessibilityInfo.sendAccessibilityEvent(heading, 'focus');
  }
}
