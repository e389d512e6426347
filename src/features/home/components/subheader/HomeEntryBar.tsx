import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {IconButton, type IconButtonProps} from '#/components/buttons/IconButton';
import {SearchEntry} from '#/components/fields/SearchEntry';
import {emitAnalyticEventAction} from '#/core/analytics';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {getCanBuyInStore, getIsSwitchExpected, getIsSwitchShown} from '../../selectors';
import {switchTrackStyle, ViewSwitch} from './ViewSwitch';

type HomeEntryBarProps = {inStore: boolean; setToggleInStore: (inStore: boolean) => void};

const openInStoreDetails = () => navigate({routeName: 'InStoreEducation'});

/**
 * The switch between the online and the in-store view. Users who can't buy in shops see a search field
 * instead.
 */
export function HomeEntryBar({inStore, setToggleInStore}: HomeEntryBarProps) {
  const canBuyInStore = useSelector(getCanBuyInStore);
  const isSwitchShown = useSelector(getIsSwitchShown);
  const isSwitchExpected = useSelector(getIsSwitchExpected);
  const dispatch = useDispatch();

  const search = () => {
    dispatch(emitAnalyticEventAction({name: 'HOME_SCREEN_SEARCH_TAP'}));
    navigate({routeName: 'SearchV2'});
  };

  if (!canBuyInStore) {
    return <SearchEntry onPress={search} text={translate('search_bar_home_screen')} />;
  }
  return (
    <View style={styles.bar}>
      <View style={[styles.side, styles.empty]} />
      {isSwitchShown ? (
        <ViewSwitch inStore={inStore} onToggle={setToggleInStore} />
      ) : (
        isSwitchExpected && <View style={switchTrackStyle} />
      )}
      <View style={styles.side}>
        {inStore ? (
          <EntryIcon
            icon="info"
            label={translate('in_store_education')}
            onPress={openInStoreDetails}
          />
        ) : (
          <EntryIcon icon="search" label={translate('search_bar_home_screen')} onPress={search} />
        )}
      </View>
    </View>
  );
}

const EntryIcon = (props: IconButtonProps) => (
  <IconButton {...props} size={22} style={styles.icon} />
);

const styles = StyleSheet.create({
  bar: {minHeight: 44, flexDirection: 'row', alignItems: 'center'},
  // Equal widths on both sides keep the switch centred.
  side: {flexGrow: 1, flexShrink: 0, flexBasis: 33, alignItems: 'flex-end'},
  empty: {flexShrink: 1},
  // Aligns the icon with the edge of the cards below.
  icon: {marginRight: -11, borderRadius: 22},
});
