import type {GestureResponderEvent} from 'react-native';

const preventClick = (event: Event) => event.preventDefault();

/**
 * Prevents the click that a browser simulates after this touch, because it could hit a button that has just
 * appeared. The listener is on the touched element, because a removed element sends no events to the page.
 */
export function touchWithoutClick({target}: GestureResponderEvent) {
  (target as unknown as Element).addEventListener('touchend', preventClick);
}
