/** Another name for `OutlinedButton`, offered by `sharedComponents`. No screen uses it yet. */
export {OutlinedButton as OutlinedButtonPrimary} from './OutlinedButton';
