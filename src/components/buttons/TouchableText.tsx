/** Another name for `TextButton`, offered by `sharedComponents`. No screen uses it yet. */
export {TextButton as TouchableText} from './TextButton';
