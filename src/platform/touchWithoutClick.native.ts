import type {GestureResponderEvent} from 'react-native';

/** Does nothing on phones, where a touch is not followed by a click. */
export function touchWithoutClick(_touch: GestureResponderEvent) {}
