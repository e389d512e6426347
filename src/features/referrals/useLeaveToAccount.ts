import {useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {navigate} from '#/core/navigation';

/** The actions sent by the arrow, the system's back button and the swipe. */
const BACK_ACTIONS = ['GO_BACK', 'POP'];
/** The page that asks for the contacts closes itself when the user goes back. */
const NEAR_HOME = ['Home', 'ContactPermissions'];

/** Going back leads to the account if the user has come from deep inside the app. */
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
