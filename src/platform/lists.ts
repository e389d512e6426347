import {InteractionManager} from 'react-native';

// By default, lists only render further rows when the app is idle. In a browser that may not happen
// for seconds while scrolling. With a deadline, in milliseconds, they take turns with the rest.
InteractionManager.setDeadline(10);
