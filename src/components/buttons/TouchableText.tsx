/** No screen uses this name yet. `sharedComponents` offers it. */
export {TextButton as TouchableText} from './TextButton';
