import {useDispatch} from 'react-redux';
import {emitAnalyticEventAction} from '#/core/analytics';
import {
  createAccount,
  pullUEContract,
  setCreateCardFlowType,
  UseEverywhereCardType,
} from '../actions';
import {useIsBusyWith} from '../useIsBusyWith';
import {CreateUseEverywhereCardComponent} from './CreateUseEverywhereCardComponent';

export function StandaloneCreateUseEverywhereCardScreen() {
  const isLoading = useIsBusyWith(pullUEContract, createAccount);
  const dispatch = useDispatch();
  const getCard = () => {
    dispatch(setCreateCardFlowType(UseEverywhereCardType.VIRTUAL));
    dispatch(pullUEContract());
    dispatch(emitAnalyticEventAction({name: 'TAP_ON_GET_TAVU_UE_CARD'}));
  };
  return <CreateUseEverywhereCardComponent getCard={getCard} isLoading={isLoading} />;
}
