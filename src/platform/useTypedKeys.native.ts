import type {RefObject} from 'react';
import type {View} from 'react-native';

/** A phone has no keys but those on its screen. */
export function useTypedKeys(_view: RefObject<View | null>, _onKey: (key: string) => void) {}
