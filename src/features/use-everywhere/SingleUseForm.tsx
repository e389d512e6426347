import {useIsFocused} from '@react-navigation/native';
import type {ReactNode} from 'react';
import {NothingOpen} from './transactions/NothingOpen';

type SingleUseFormProps = {
  isDone: boolean;
  isLoading: boolean;
  /** The message that replaces the form, such as "Your purchase was financed!". */
  title: string;
  children: ReactNode;
};

/**
 * Replaces a form with a message once its request has succeeded, so that the user can't repeat it. The form
 * stays visible while the request is pending, and while the screen slides out.
 */
export function SingleUseForm({isDone, isLoading, title, children}: SingleUseFormProps) {
  const isFocused = useIsFocused();
  return isDone && isFocused && !isLoading ? <NothingOpen title={title} /> : children;
}
