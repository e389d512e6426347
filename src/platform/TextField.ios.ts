/** A text field, called by its `accessibilityLabel`. */
export {TextInput as TextField} from 'react-native';
