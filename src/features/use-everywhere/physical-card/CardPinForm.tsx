import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {translate} from '#/localisation/i18n';
import {readDigits} from '#/localisation/typedText';
import {OrderPhyicalCardHeaderText} from './OrderPhyicalCardHeaderText';
import {PhysicalCardFormPressable} from './PhysicalCardFormPressable';
import {PhysicalEntryContainer} from './PhysicalEntryContainer';

const PIN_LENGTH = 4;

type CardPinFormProps = {
  pin: string;
  onChange: (pin: string) => void;
  onSubmit: () => void;
  isLoading: boolean;
};

/** A form in which the user chooses a PIN for the physical card. */
export function CardPinForm({pin, onChange, onSubmit, isLoading}: CardPinFormProps) {
  const isComplete = pin.length === PIN_LENGTH;
  return (
    <ScreenWithFooter
      footer={
        <PhysicalCardFormPressable
          disabled={!isComplete}
          isLoading={isLoading}
          onPress={onSubmit}
        />
      }
      isLocked={isLoading}
    >
      <OrderPhyicalCardHeaderText text={translate('use_everywhere_physical_select_pin')} />
      <PhysicalEntryContainer
        completed={isComplete}
        onUpdate={text => onChange(readDigits(text, PIN_LENGTH, pin))}
        placeHolder="****"
        secureTextEntry
        title={translate('use_everywhere_physical_enter_pin')}
        value={pin}
      />
    </ScreenWithFooter>
  );
}
