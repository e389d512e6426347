import {ActivityIndicator, type ActivityIndicatorProps} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {translate} from '#/localisation/i18n';

/** A spinner with the accessible name "Loading". */
export function Spinner(props: ActivityIndicatorProps) {
  return (
    <ActivityIndicator
      accessibilityLabel={translate('ui_loading')}
      color={readableBlue}
      {...props}
    />
  );
}
