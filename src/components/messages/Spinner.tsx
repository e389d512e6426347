import {ActivityIndicator, type ActivityIndicatorProps} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {translate} from '#/localisation/i18n';

/** Tells, by its name too, that something is on its way. */
export function Spinner(props: ActivityIndicatorProps) {
  return (
    <ActivityIndicator
      accessibilityLabel={translate('ui_loading')}
      color={readableBlue}
      {...props}
    />
  );
}
