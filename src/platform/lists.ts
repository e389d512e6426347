import {InteractionManager} from 'react-native';

// By default, lists only render more rows when the app is idle. In a browser, that can take seconds while
// the user scrolls. With a deadline, in milliseconds, they render in between.
InteractionManager.setDeadline(10);
