import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {StatementDue, UseEverywhereStatement} from '#/api/types/payments';
import {usePressedKey} from '#/components/buttons/usePressedKey';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import type {RootState} from '#/core/state';
import {getStatementDetails, getStatementDetailsV2} from '#/credit/actions';
import {translate} from '#/localisation/i18n';
import {isExperimentOn} from '#/session/experiments';
import {spacing} from '#/theme/theme';
import {DueItemContainer} from '../components/DueItemContainer';

type UseEverywhereRepaymentSectionProps = {
  useEverywhereStatement: UseEverywhereStatement;
};

const isDue = (statement?: StatementDue | null): statement is StatementDue =>
  Boolean(statement?.amountDue.greaterThanZero);

/** The statements of the Tavu card that have an amount due. */
export function UseEverywhereRepaymentSection({
  useEverywhereStatement: {currentStatement, pastStatement},
}: UseEverywhereRepaymentSectionProps) {
  const hasNewDetails = useSelector((state: RootState) =>
    isExperimentOn(state, 'use_everywhere_statement_details'),
  );
  const [pressedKey, setPressedKey] = usePressedKey(
    useSelector(({repayment}: RootState) => repayment.isAwaitingNetworkRequest),
  );
  const dispatch = useDispatch();
  const open = (key: string) => {
    setPressedKey(key);
    dispatch(hasNewDetails ? getStatementDetailsV2(key) : getStatementDetails(key));
  };
  const statements = [currentStatement, pastStatement].filter(isDue);
  return statements.length > 0 ? (
    <View style={styles.section}>
      <RepaymentHeader title={translate('use_everywhere_statement_title')} />
      {statements.map(({formattedDate, isOverdue, key, title}) => (
        <DueItemContainer
          isLoading={key === pressedKey}
          isOverdue={isOverdue}
          itemKey={key}
          key={key}
          onPress={open}
          showTavuCard
          subtitle={formattedDate}
          title={title}
        />
      ))}
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  section: {gap: spacing.spacingOneAndHalfx, marginTop: spacing.spacingOneAndHalfx},
});
