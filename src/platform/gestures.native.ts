// Import this before any screen is rendered.
import 'react-native-gesture-handler';
