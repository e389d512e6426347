import type {GestureResponderEvent} from 'react-native';

const preventClick = (event: Event) => event.preventDefault();

/**
 * Prevents the click that a browser simulates after this touch, because it would hit whatever is at that
 * place by then. Listens to the touched element itself, because it may have been removed from the page.
 */
export function touchWithoutClick({target}: GestureResponderEvent) {
  (target as unknown as Element).addEventListener('touchend', preventClick);
}
