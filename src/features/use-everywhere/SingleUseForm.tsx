import {useIsFocused} from '@react-navigation/native';
import type {ReactNode} from 'react';
import {NothingOpen} from './transactions/NothingOpen';

type FormUntilDoneProps = {
  isDone: boolean;
  isLoading: boolean;
  /** Says what was done. */
  title: string;
  children: ReactNode;
};

/**
 * A form that can't be sent again once it was carried out: after the person had gone back, or on
 * another phone. Whoever waits for it is led on instead, while it slides away as it was.
 */
export function SingleUseForm({isDone, isLoading, title, children}: FormUntilDoneProps) {
  const isFocused = useIsFocused();
  return isDone && isFocused && !isLoading ? <NothingOpen title={title} /> : children;
}
