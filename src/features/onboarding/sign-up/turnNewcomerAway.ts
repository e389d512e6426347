import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';

/** The app can't open an account yet: whoever wants one hears it, and is back at the start. */
export function turnNewcomerAway() {
  navigate({routeName: 'Start'});
  showAlert({
    title: translate('signup_not_possible_title'),
    message: translate('signup_not_possible_description'),
  });
}
