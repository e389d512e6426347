import {useDispatch, useSelector} from 'react-redux';
import {TextButton} from '#/components/buttons/TextButton';
import {getMissingCard} from '#/credit/pending-operations/signedPurchases';
import {translate} from '#/localisation/i18n';
import {getPurchaseWithoutCard} from '../ott/selectors';

/** Gets the card of a signed loan at the open merchant. Hidden if no card is missing. */
export function MissingCardButton() {
  const purchase = useSelector(getPurchaseWithoutCard);
  const dispatch = useDispatch();
  return purchase ? (
    <TextButton
      disabled={purchase.isFetchingCard}
      loading={purchase.isFetchingCard}
      onPress={() => dispatch(getMissingCard(purchase.loanUuid))}
      text={translate('missing_card_get')}
    />
  ) : null;
}
