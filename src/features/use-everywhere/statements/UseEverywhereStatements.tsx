import {useDispatch, useSelector} from 'react-redux';
import type {DatedStatementRows} from '#/api/types/useEverywhere';
import {OldNotice} from '#/components/messages/OldNotice';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RootState} from '#/core/state';
import {useIsOnItsWay} from '#/core/useIsOld';
import {getRecentStatements} from '../actions';
import {DatedTransactionsList} from '../transactions/DatedTransactionsList';
import type {DatedListSection} from '../transactions/toFlatListDatedListItem';
import {useFetchError} from '../useFetchError';

const ROW_HEIGHTS = [36, 56, 56, 36, 56];

const toSection = ({date, rows}: DatedStatementRows): DatedListSection => ({
  date,
  items: rows.map(({cta, formattedCyclePoles, key, onDisplayPress}) => ({
    key,
    title: formattedCyclePoles,
    onDisplayPress,
    cta,
    invertCtaColors: false,
    showIcon: true,
    isVoided: false,
    type: 'VIRTUAL_PURCHASE',
  })),
});

const getStatements = ({useEverywhere}: RootState) => useEverywhere.recentStatements;

/** All statements of the card, the latest first. */
export function UseEverywhereStatements() {
  const recentStatements = useSelector(getStatements);
  const isOnItsWay = useIsOnItsWay('statements');
  const fetchError = useFetchError();
  const dispatch = useDispatch();
  const load = () => dispatch(getRecentStatements());
  useOnOpening(() => recentStatements ?? load());
  if (recentStatements) {
    const sections = recentStatements.datedStatementRows.map(toSection);
    return (
      <DatedTransactionsList
        datedItems={sections}
        header={<OldNotice records={['statements']} />}
      />
    );
  }
  return (
    <PlaceholderScreen failure={!isOnItsWay && fetchError} heights={ROW_HEIGHTS} onRetry={load} />
  );
}
