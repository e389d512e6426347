import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {getIsSwitchExpected, getIsSwitchShown} from '../../selectors';
import {trackStyle, ViewSwitch} from './ViewSwitch';

type HomeEntryBarProps = {inStore: boolean; setToggleInStore: (inStore: boolean) => void};

export function HomeEntryBar({inStore, setToggleInStore}: HomeEntryBarProps) {
  const isShown = useSelector(getIsSwitchShown);
  const isExpected = useSelector(getIsSwitchExpected);
  if (isShown) {
    return <ViewSwitch inStore={inStore} onToggle={setToggleInStore} />;
  }
  return isExpected ? <View style={trackStyle} /> : null;
}
