import {useScrollToTop} from '@react-navigation/native';
import {useRef, useState} from 'react';
import type {FlatList} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {LoadingOverlay} from '#/components/messages/LoadingOverlay';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {bootstrap as startBootstrap} from '#/session/bootstrap/actions';
import {getHomeScreenSections} from '#/session/featureActions';
import {HomeFrame} from '../components/HomeFrame';
import {AppSections} from '../components/sections/AppSections';
import {HomeScreenSubheader} from '../components/subheader/HomeScreenSubheader';
import {getIsSwitchShown} from '../selectors';
import {useHomeScreenEffects} from './useHomeScreenEffects';

export function HomeScreen() {
  const failure = useSelector(({bootstrap}: RootState) =>
    bootstrap.payload || bootstrap.isLoading ? null : bootstrap.error,
  );
  const isOpeningLink = useSelector(({deeplinks}: RootState) => deeplinks.isAwaitingNetworkRequest);
  const dispatch = useDispatch();

  const [isInStoreSelected, setIsInStoreSelected] = useState(false);
  // Without the switch, show the online view, because the user couldn't leave the in-store view.
  const inStore = useSelector(getIsSwitchShown) && isInStoreSelected;
  const isPreApproved = useHomeScreenEffects(inStore);
  const list = useRef<FlatList>(null);
  useScrollToTop(list);

  function retry() {
    dispatch(startBootstrap());
    // Sections that have failed, too, would otherwise wait up to several minutes for their next retry.
    dispatch(getHomeScreenSections(1));
  }

  if (failure) {
    return <ErrorScreen canRetry errorMessage={failure.getMessage()} onRetry={retry} />;
  }
  return (
    <LoadingOverlay isShown={isOpeningLink} text={translate('deeplinks_loading')}>
      <AppSections
        inStore={inStore}
        ref={list}
        renderScrollComponent={props => <HomeFrame {...props} isPreApproved={isPreApproved} />}
        subheader={
          <HomeScreenSubheader
            inStore={inStore}
            isPreApproved={isPreApproved}
            setToggleInStore={setIsInStoreSelected}
          />
        }
      />
    </LoadingOverlay>
  );
}
