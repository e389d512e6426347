import {useDispatch, useSelector} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import type {RootState} from '#/core/state';
import {pullUEContract, setCreateCardFlowType, UseEverywhereCardType} from '../actions';
import {CreateUseEverywhereCardComponent} from './CreateUseEverywhereCardComponent';

export function StandaloneCreateUseEverywhereCardScreen() {
  const isLoading = useSelector(({useEverywhere}: RootState) => useEverywhere.isLoading);
  const dispatch = useDispatch();
  const getCard = () => {
    dispatch(setCreateCardFlowType(UseEverywhereCardType.VIRTUAL));
    dispatch(pullUEContract());
    dispatch(emitAnalyticEventAction({name: 'TAP_ON_GET_TAVU_UE_CARD'}));
  };
  return <CreateUseEverywhereCardComponent getCard={getCard} isLoading={isLoading} />;
}
