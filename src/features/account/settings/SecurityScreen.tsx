import {useDispatch, useSelector} from 'react-redux';
import {MenuItem} from '#/components/account/MenuItem';
import {Spinner} from '#/components/messages/Spinner';
import {readableColor} from '#/components/text/readableColor';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {showAlert} from '#/platform/showAlert';
import {customColors} from '#/theme/theme';
import {deleteAccount} from '../actions';
import {MenuScreen} from './MenuScreen';

export function SecurityScreen() {
  const isDeleting = useSelector(({auth}: RootState) => auth.isDeletingAccount);
  const dispatch = useDispatch();

  const confirmDeletion = () =>
    showAlert({
      title: translate('delete_account_title'),
      message: translate('delete_account_description'),
      buttons: [
        {
          text: translate('delete_account_cta'),
          style: 'destructive',
          onPress: () => dispatch(deleteAccount()),
        },
        {text: translate('delete_account_cancel'), style: 'cancel'},
      ],
    });

  return (
    <MenuScreen>
      <MenuItem
        icon="key"
        onPress={() => navigate({routeName: 'UpdatePin'})}
        text={translate('security_update_pin')}
      />
      <MenuItem
        color={readableColor(customColors.tavuWarning)}
        endChild={isDeleting && <Spinner />}
        hideCaret
        hideDivider
        icon="trash"
        onPress={isDeleting ? undefined : confirmDeletion}
        text={translate('delete_account_title')}
      />
    </MenuScreen>
  );
}
