import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {isOld} from '#/core/upToDate';
import {getIsInDoubt} from '#/credit/under-way/selectors';
import {purchaseLoans} from './purchaseLoans';

/** Whether purchases can be financed. If not, one that looks as if it could may be so already. */
export const useMayFinance = (): boolean =>
  useSelector(
    (state: RootState) =>
      !isOld(state, 'purchases') &&
      !isOld(state, 'statements') &&
      !getIsInDoubt(state, purchaseLoans.name),
  );
