import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import type {Kind} from './undertake';

/** Whether something of this kind may have been made, or may still be. */
export const useIsInDoubt = ({name}: Kind): boolean =>
  useSelector(({underWay}: RootState) =>
    underWay.some(({kind, isAsking}) => kind === name && !isAsking),
  );
