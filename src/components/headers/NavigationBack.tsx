/*
 * Renders an arrow button with a translated label; the caller decides what a press does.
 */
import {translate} from '#/localisation/i18n';
import {type NavigationButtonProps, NavigationIconButton} from './NavigationIconButton';

export function NavigationBack(props: NavigationButtonProps) {
  return <NavigationIconButton icon="arrow-left" label={translate('ui_back')} {...props} />;
}
