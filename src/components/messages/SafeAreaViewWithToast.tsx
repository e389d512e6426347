import {SafeScreen} from '#/components/screens/SafeScreen';
import {ViewWithToast, type ViewWithToastProps} from './ViewWithToast';

export function SafeAreaViewWithToast(props: ViewWithToastProps) {
  return <ViewWithToast Frame={SafeScreen} {...props} />;
}
