import {useDispatch, useSelector} from 'react-redux';
import type {DatedStatementRows} from '#/api/types/useEverywhere';
import {EmptyState} from '#/components/messages/EmptyState';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {useOnOpening} from '#/components/screens/useOnOpening';
import type {RootState} from '#/core/state';
import {useFailure} from '#/core/useIsFetching';
import {translate} from '#/localisation/i18n';
import {CalendarIllustration} from '#/svg/illustrations/CalendarIllustration';
import {getRecentStatements} from '../actions';
import {DatedTransactionsList} from '../transactions/DatedTransactionsList';
import type {DatedListSection} from '../transactions/toFlatListDatedListItem';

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

/** All statements of the card. */
export function UseEverywhereStatements() {
  const recentStatements = useSelector(getStatements);
  const failure = useFailure('statements');
  const dispatch = useDispatch();
  const load = () => dispatch(getRecentStatements());
  useOnOpening(() => recentStatements ?? load());
  if (recentStatements) {
    const sections = recentStatements.datedStatementRows.map(toSection);
    return (
      <DatedTransactionsList
        datedItems={sections}
        placeholder={
          <EmptyState
            description={translate('use_everywhere_no_statements_description')}
            drawing={<CalendarIllustration height={96} width={120} />}
            title={translate('nothing_here')}
          />
        }
      />
    );
  }
  return <PlaceholderScreen failure={failure} heights={ROW_HEIGHTS} onRetry={load} />;
}
