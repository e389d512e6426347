import {GrayBackgroundContainerTextText} from '#/components/cards/GrayBackgroundContainerTextText';
import {EditableBox} from '#/components/fields/EditableBox';

type CheckoutContainerTitleAndSubtitleAndIconProps = {
  title: string;
  subtitle: string;
  onPress?: () => void;
};

/** A row of the checkout that can be pressed. No screen uses this component yet. */
export function CheckoutContainerTitleAndSubtitleAndIcon({
  title,
  subtitle,
  onPress,
}: CheckoutContainerTitleAndSubtitleAndIconProps) {
  return (
    <EditableBox onPress={onPress} title={title}>
      <GrayBackgroundContainerTextText text={subtitle} />
    </EditableBox>
  );
}
