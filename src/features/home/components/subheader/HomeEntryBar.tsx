import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {experimentTreatment} from '#/core/experiments';
import type {RootState} from '#/core/state';
import {trackStyle, ViewSwitch} from './ViewSwitch';

const getMayBuyInStore = (state: RootState) =>
  experimentTreatment(state, 'ott_tap_to_pay') === 'on' &&
  experimentTreatment(state, 'wallet_tab') !== 'true';

/** There is a choice of views only where the online one has something to offer. */
const SECTIONS_WITHOUT_SWITCH = 3;

const getIsSwitchShown = (state: RootState) =>
  getMayBuyInStore(state) && state.billPayment.appSections.length > SECTIONS_WITHOUT_SWITCH;

/** Whether the switch may yet come: it then finds its place free, and moves nothing. */
const getIsSwitchExpected = (state: RootState) => {
  const {appSectionsStructure} = state.homeScreen;
  return (
    (getMayBuyInStore(state) || !state.bootstrap.payload) &&
    (!appSectionsStructure || appSectionsStructure.length > SECTIONS_WITHOUT_SWITCH)
  );
};

type HomeEntryBarProps = {inStore: boolean; setToggleInStore: (inStore: boolean) => void};

export function HomeEntryBar({inStore, setToggleInStore}: HomeEntryBarProps) {
  const isShown = useSelector(getIsSwitchShown);
  const isExpected = useSelector(getIsSwitchExpected);
  if (isShown) {
    return <ViewSwitch inStore={inStore} onToggle={setToggleInStore} />;
  }
  return isExpected ? <View style={trackStyle} /> : null;
}
