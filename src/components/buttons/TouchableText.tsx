export {TextButton as TouchableText} from './TextButton';
