import {InteractionManager} from 'react-native';

// By themselves, lists wait for an idle moment before they draw further rows. A browser that scrolls
// may have none for seconds. With a limit, in milliseconds, they take turns with everything else.
InteractionManager.setDeadline(10);
