import {useFormLock} from './FormLock';

const ignore = () => {};

const lockedProps = {
  'aria-busy': true,
  'aria-readonly': true,
  onChangeText: ignore,
  onKeyPress: ignore,
  onSubmitEditing: ignore,
};

/**
 * Returns properties that make a text field ignore the user's input while its form is locked. Unlike a disabled
 * field, it keeps the focus and the phone's keyboard, so that the user can correct the text at once if the
 * request fails.
 */
export const useLockedProps = () => (useFormLock().isLocked ? lockedProps : undefined);
