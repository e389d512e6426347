// Must run before any screen is made.
import 'react-native-gesture-handler';
