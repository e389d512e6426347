import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {translate} from '#/localisation/i18n';

type PhysicalCardFormPressableProps = {
  onPress: () => void;
  disabled: boolean;
  isLoading?: boolean;
};

/** The button that leads on from a form of the physical card. */
export const PhysicalCardFormPressable = ({
  onPress,
  disabled,
  isLoading = false,
}: PhysicalCardFormPressableProps) => (
  <FlatButtonLarge
    disabled={disabled || isLoading}
    loading={isLoading}
    onPress={onPress}
    text={translate('use_everywhere_physical_cta_continue')}
  />
);
