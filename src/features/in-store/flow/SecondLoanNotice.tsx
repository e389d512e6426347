import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {TextButton} from '#/components/buttons/TextButton';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {textStyles} from '#/components/text/textStyles';
import {toDollars} from '#/components/virtual-card/toDollars';
import type {RootState} from '#/core/state';
import {useLasts} from '#/core/useLasts';
import {getMissingCard} from '#/credit/under-way/missingCards';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';
import {fetchInStoreLoans} from '../ott/actions';
import {findOpenCards} from '../ott/openCards';
import {getOtt, getShownMerchantName} from '../ott/selectors';

type SecondLoanNoticeProps = {
  /** In cents. */
  amount: string;
  /** Says so when nobody can tell whether there is a card for the merchant's shops. */
  needsList?: boolean;
};

/** A card can't be raised: who has one here and makes another gets a loan for each. */
export function SecondLoanNotice({amount, needsList = false}: SecondLoanNoticeProps) {
  const ott = useSelector(getOtt);
  const underWay = useSelector((state: RootState) => state.underWay);
  const merchantName = useSelector(getShownMerchantName);
  const dispatch = useDispatch();
  const isListMissing = useLasts(needsList && !ott.areInStoreLoansKnown);
  const cards = findOpenCards({ott, underWay}, amount);
  if (cards.length === 0) {
    return isListMissing ? (
      <RetryNotice
        isLoading={false}
        message={translate('second_loan_unknown', {merchantName})}
        onRetry={() => dispatch(fetchInStoreLoans({merchantUuid: ott.merchantUuid}))}
      />
    ) : null;
  }
  const owed = cards.reduce((sum, card) => sum + Number(card.amount), 0);
  const texts = [
    owed > 0
      ? translate('second_loan_owed', {owed: toDollars(owed), merchantName})
      : translate('second_loan_card', {merchantName}),
  ];
  if (owed > 0 && Number(amount) > 0) {
    const total = toDollars(owed + Number(amount));
    texts.push(translate('second_loan_total', {amount: toDollars(amount), total}));
  }
  const isTooSmall = (card: {amount?: string}) => Number(card.amount) < Number(amount);
  const usable = cards.filter(card => !isTooSmall(card));
  const {loanUuid} = usable.find(card => card.amount === amount) ?? usable[0] ?? {};
  return (
    <View style={[styles.box, loanUuid && styles.withButton]}>
      <Text style={textStyles.bold}>{translate('second_loan_title')}</Text>
      <Text style={textStyles.body}>{texts.join(' ')}</Text>
      {loanUuid && (
        <TextButton
          disabled={ott.isAwaitingNetworkRequest}
          onPress={() => dispatch(getMissingCard(loanUuid))}
          text={translate('second_loan_use_card')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: spacing.spacingHalfx,
    padding: spacing.spacing2x,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
  withButton: {paddingBottom: spacing.spacingHalfx},
});
