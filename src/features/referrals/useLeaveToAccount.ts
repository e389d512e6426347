import {useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {navigate} from '#/core/navigation';

/** What the arrow, the phone's own back and the gesture send. */
const BACK_ACTIONS = ['GO_BACK', 'POP'];
/** The page that asks for the contacts closes itself on the way back. */
const NEAR_HOME = ['Home', 'ContactPermissions'];

/**
 * Whoever came to the programme from deep inside the app goes back to the account, not through the
 * screens that led here.
 */
export function useLeaveToAccount() {
  const navigation = useNavigation();
  const {key} = useRoute();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        const {routes} = navigation.getState() ?? {routes: []};
        const twoBelow = routes[routes.findIndex(route => route.key === key) - 2];
        const isBack = BACK_ACTIONS.includes(event.data.action.type);
        if (isBack && twoBelow && !NEAR_HOME.includes(twoBelow.name)) {
          event.preventDefault();
          navigate({routeName: 'Account'});
        }
      }),
    [navigation, key],
  );
}
