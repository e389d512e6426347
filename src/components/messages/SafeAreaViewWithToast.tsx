import {SafeAreaView} from 'react-native-safe-area-context';
import {ViewWithToast, type ViewWithToastProps} from './ViewWithToast';

export function SafeAreaViewWithToast(props: ViewWithToastProps) {
  return <ViewWithToast Frame={SafeAreaView} {...props} />;
}
