import {useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {navigate} from '#/core/navigation';

/** The navigation actions of the back arrow, the system's back button and the swipe gesture. */
const BACK_ACTIONS = ['GO_BACK', 'POP'];

/**
 * If the user has opened the referral programme from deep inside the app, going back leads to the account
 * tab.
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
        if (isBack && twoBelow && twoBelow.name !== 'Home') {
          event.preventDefault();
          navigate({routeName: 'Account'});
        }
      }),
    [navigation, key],
  );
}
