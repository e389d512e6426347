import type {GestureResponderEvent} from 'react-native';

const preventClick = (event: Event) => event.preventDefault();

/**
 * Keeps the browser from making a click of a touch that has just begun. That click would hit whatever
 * is there by then, so this listens to the touched element itself, which may be gone from the page.
 */
export function touchWithoutClick({target}: GestureResponderEvent) {
  (target as unknown as Element).addEventListener('touchend', preventClick);
}
