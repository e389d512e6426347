import {useDispatch, useSelector} from 'react-redux';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {OutlinedButton} from '#/components/buttons/OutlinedButton';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {translate} from '#/localisation/i18n';
import {getActivateCard, setActivateCardNumber} from '../actions';
import {getUseEverywhere} from '../selectors';
import {useClearInputOnClose} from '../useClearInputOnClose';
import {useIsBusyWith} from '../useIsBusyWith';
import {groupCardNumber, isCardNumberComplete} from './groupCardNumber';
import {OrderPhyicalCardHeaderText} from './OrderPhyicalCardHeaderText';
import {PhysicalCardFormPressable} from './PhysicalCardFormPressable';
import {PhysicalEntryContainer} from './PhysicalEntryContainer';

/** Activates the physical card by the number that is printed on it. */
export function PhysicalCardActivateScreen() {
  const {activateCardNumber, activationError} = useSelector(getUseEverywhere);
  const isLoading = useIsBusyWith(getActivateCard);
  const dispatch = useDispatch();
  useClearInputOnClose(setActivateCardNumber);
  const isComplete = isCardNumberComplete(activateCardNumber);
  return (
    <ScreenWithFooter
      footer={
        <PhysicalCardFormPressable
          disabled={!isComplete}
          isLoading={isLoading}
          onPress={() => dispatch(getActivateCard())}
        />
      }
      isLocked={isLoading}
    >
      <OrderPhyicalCardHeaderText
        text={translate('use_everywhere_physical_activate_card_description')}
      />
      <PhysicalEntryContainer
        completed={isComplete}
        error={activationError}
        onUpdate={text =>
          dispatch(setActivateCardNumber(groupCardNumber(text, activateCardNumber)))
        }
        placeHolder="1234 5678 9101 1213"
        title={translate('use_everywhere_physical_pan_activation')}
        value={activateCardNumber}
      />
      <OutlinedButton
        onPress={() => sendWhatsAppMessageOrEmail()}
        text={translate('use_everywhere_physical_contact_support')}
      />
    </ScreenWithFooter>
  );
}
