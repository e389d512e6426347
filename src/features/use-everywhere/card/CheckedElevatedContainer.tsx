import {CompressedElevatedContainer} from '#/components/cards/CompressedElevatedContainer';
import {translate} from '#/localisation/i18n';
import type {CardFaceType} from './UseEverywhereCardDisplay';

/** The advantages of a card, for users who don't have it yet. */
export const CheckedElevatedContainer = ({type}: {type: CardFaceType}) => (
  <CompressedElevatedContainer
    firstRowSubtitle={translate(`${type}_card_order_first_check_value`)}
    firstRowTitle={translate(`${type}_card_order_first_check_label`)}
    headerString={translate(`${type}_card_order_title`)}
    secondRowSubtitle={translate(`${type}_card_order_second_check_value`)}
    secondRowTitle={translate(`${type}_card_order_second_check_label`)}
    thirdRowSubtitle={translate(`${type}_card_order_third_check_value`)}
    thirdRowTitle={translate(`${type}_card_order_third_check_label`)}
  />
);
