import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {translate} from '#/localisation/i18n';

type PhysicalCardFormPressableProps = {
  onPress: () => void;
  disabled: boolean;
  isLoading?: boolean;
};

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
