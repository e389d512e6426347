import type {GestureResponderEvent} from 'react-native';

/** Phones make no clicks of touches. */
export function touchWithoutClick(_touch: GestureResponderEvent) {}
