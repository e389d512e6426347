import {useScrollToTop} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';
import type {FlatList} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ErrorScreen} from '#/components/ErrorScreen';
import {LoadingView} from '#/components/LoadingView';
import type {Toast} from '#/components/toastMessage';
import {ViewWithToast} from '#/components/ViewWithToast';
import type {RootState} from '#/core/state';
import {bootstrap as startBootstrap} from '#/session/bootstrap/actions';
import {HomeFrame} from '../components/HomeFrame';
import {refusePayNow} from '../components/refusePayNow';
import {AppSections} from '../components/sections/AppSections';
import {HomeScreenSubheader} from '../components/subheader/HomeScreenSubheader';
import {useHomeScreenErrands} from './useHomeScreenErrands';

export function HomeScreen() {
  const hasBegun = useSelector(
    ({bootstrap}: RootState) => bootstrap.isLoading || bootstrap.lastUpdated !== null,
  );
  const error = useSelector(({bootstrap}: RootState) => bootstrap.error);
  const dispatch = useDispatch();

  const [inStore, setInStore] = useState(false);
  const [toast, setToast] = useState<Toast | null>(null);
  const isPreApproved = useHomeScreenErrands(inStore);
  const list = useRef<FlatList>(null);
  useScrollToTop(list);

  const showCardTooltip = useCallback((name: string) => setToast(refusePayNow(name)), []);

  if (!hasBegun) {
    return error ? (
      <ErrorScreen
        canRetry={error.canRetry}
        errorMessage={error.getMessage()}
        onRetry={() => dispatch(startBootstrap())}
      />
    ) : (
      <LoadingView />
    );
  }
  return (
    <ViewWithToast toast={toast}>
      <AppSections
        inStore={inStore}
        onClickOverride={showCardTooltip}
        ref={list}
        renderScrollComponent={props => <HomeFrame {...props} isPreApproved={isPreApproved} />}
        subheader={
          <HomeScreenSubheader
            inStore={inStore}
            isPreApproved={isPreApproved}
            setToast={setToast}
            setToggleInStore={setInStore}
          />
        }
      />
    </ViewWithToast>
  );
}
