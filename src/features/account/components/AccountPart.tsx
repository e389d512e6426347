import type {ReactNode} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useOnFocus} from '#/components/screens/useOnFocus';
import type {RootState} from '#/core/state';
import {useFailure} from '#/core/useIsFetching';
import {getAccountDetails, getUserStatusDetails} from '../actions';
import {NoAccountPart} from './NoAccountPart';

const fetchActions = {accountDetails: getAccountDetails, statusDetails: getUserStatusDetails};

const PART_HEIGHTS = [96, 144, 56, 56, 56];

type AccountPartProps<Part> = {
  /** The cached record that contains `part`. */
  record: keyof typeof fetchActions;
  part: Part | null | undefined;
  children: (part: Part) => ReactNode;
};

/**
 * A screen that shows one part of an account record. If a link opens the screen before the record has loaded,
 * the record is fetched.
 */
export function AccountPart<Part>({record, part, children}: AccountPartProps<Part>) {
  const isLoaded = useSelector(({cachedRecords}: RootState) => cachedRecords[record]?.isCached);
  const failure = useFailure(record);
  const dispatch = useDispatch();
  const fetchRecord = () => dispatch(fetchActions[record]());
  useOnFocus(() => isLoaded || fetchRecord());

  if (part) {
    return children(part);
  }
  if (!isLoaded) {
    return <PlaceholderScreen failure={failure} heights={PART_HEIGHTS} onRetry={fetchRecord} />;
  }
  return <NoAccountPart />;
}
