/** No screen uses this name yet. `sharedComponents` offers it. */
export {OutlinedButton as OutlinedButtonPrimary} from './OutlinedButton';
