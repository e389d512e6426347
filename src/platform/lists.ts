import {InteractionManager} from 'react-native';

// By default, lists in a browser only render more rows when the app is idle. That can take seconds while the
// user scrolls. With this deadline, in milliseconds, they also render rows in between.
InteractionManager.setDeadline(10);
