import type {RefObject} from 'react';
import type {View} from 'react-native';

/** Does nothing on phones, which have no physical keyboard. */
export function useTypedKeys(_view: RefObject<View | null>, _onKey: (key: string) => void) {}
