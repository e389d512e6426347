export {TextInput as TextField} from 'react-native';
