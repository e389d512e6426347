import {useDispatch, useSelector} from 'react-redux';
import {FlatButton} from '#/components/buttons/FlatButton';
import {translate} from '#/localisation/i18n';
import {getMissingCard} from '../ott/actions';
import {getPurchaseWithoutCard} from '../ott/selectors';

/**
 * The main button of a merchant's footer while a signed loan there has no card yet. The button for another
 * purchase is then a text button below this one. Hidden if no card is missing.
 */
export function MissingCardButton() {
  const purchase = useSelector(getPurchaseWithoutCard);
  const dispatch = useDispatch();
  return purchase ? (
    <FlatButton
      disabled={purchase.isFetchingCard}
      loading={purchase.isFetchingCard}
      onPress={() => dispatch(getMissingCard(purchase.loanUuid))}
      text={translate('missing_card_get')}
    />
  ) : null;
}
