export {OutlinedButton as OutlinedButtonPrimary} from './OutlinedButton';
