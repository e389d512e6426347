import {useDispatch, useSelector} from 'react-redux';
import {TextButton} from '#/components/buttons/TextButton';
import {RetryNotice} from '#/components/messages/RetryNotice';
import {toDollars} from '#/components/virtual-card/toDollars';
import type {RootState} from '#/core/state';
import {useDelayedTrue} from '#/core/useDelayedTrue';
import {getMissingCard} from '#/credit/pending-operations/signedPurchases';
import {translate} from '#/localisation/i18n';
import {NoticeBox} from '../components/NoticeBox';
import {fetchInStoreLoans} from '../ott/actions';
import {getOtt, getShownMerchantName} from '../ott/selectors';
import {findEarlierCard} from '../ott/unusedCards';

type SecondLoanNoticeProps = {
  /** The amount of the new purchase, in cents. */
  amount: string;
  /**
   * True for purchases in physical shops. If the user's earlier loans there can't be fetched, a button to
   * retry is shown.
   */
  needsList?: boolean;
};

/** Warns users who already have a card for this merchant that a new card means a second loan. */
export function SecondLoanNotice({amount, needsList = false}: SecondLoanNoticeProps) {
  const ott = useSelector(getOtt);
  const signedPurchases = useSelector((state: RootState) => state.signedPurchases);
  const merchantName = useSelector(getShownMerchantName);
  const dispatch = useDispatch();
  const isListMissing = useDelayedTrue(needsList && !ott.areInStoreLoansCurrent);
  const card = findEarlierCard({ott, signedPurchases}, amount);
  if (!card) {
    return isListMissing ? (
      <RetryNotice
        message={translate('second_loan_unknown', {merchantName})}
        onRetry={() => dispatch(fetchInStoreLoans({merchantUuid: ott.merchantUuid}))}
      />
    ) : null;
  }
  const {loanUuid, cardCount} = card;
  const owed = card.amount && toDollars(card.amount);
  const texts = owed
    ? [
        translate('second_loan_owed', {count: cardCount ?? 1, owed, merchantName}),
        cardCount
          ? translate('second_loan_total', {
              amount: toDollars(amount),
              total: toDollars(Number(card.amount) + Number(amount)),
            })
          : translate('second_loan_unused'),
      ]
    : [translate('second_loan_card', {merchantName})];
  return (
    <NoticeBox text={texts.join(' ')} title={translate('second_loan_title')}>
      {loanUuid && (
        <TextButton
          onPress={() => dispatch(getMissingCard(loanUuid))}
          text={translate('second_loan_use_card')}
        />
      )}
    </NoticeBox>
  );
}
