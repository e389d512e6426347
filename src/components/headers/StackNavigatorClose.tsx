import {translate} from '#/localisation/i18n';
import {type NavigationButtonProps, NavigationIconButton} from './NavigationIconButton';

export function StackNavigatorClose(props: NavigationButtonProps) {
  return <NavigationIconButton icon="close" label={translate('ui_close')} {...props} />;
}
