import {useDispatch, useSelector} from 'react-redux';
import {RetryNotice} from '#/components/messages/RetryNotice';
import type {RootState} from '#/core/state';
import {touched} from '#/core/upToDate';
import {translate} from '#/localisation/i18n';
import type {CardFaceType} from './UseEverywhereCardDisplay';
import {useCardRequest} from './useIsCardCertain';

/** Says why nothing can be told of a card, and tries to find out. */
export function CardDoubt({type}: {type: CardFaceType}) {
  const isLoading = useSelector(({useEverywhere}: RootState) => useEverywhere.isLoading);
  const request = useCardRequest(type);
  const dispatch = useDispatch();
  return (
    <RetryNotice
      isLoading={isLoading}
      message={
        request
          ? `${request.title}. ${translate('under_way_unclear')}.`
          : translate('up_to_date_old')
      }
      onRetry={() => dispatch(touched(['ownCards', 'bootstrap']))}
    />
  );
}
