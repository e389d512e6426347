import {EditableBox} from './EditableBox';
import {GrayBackgroundContainerTextText} from './GrayBackgroundContainerTextText';

type CheckoutContainerTitleAndSubtitleAndIconProps = {
  title: string;
  subtitle: string;
  onPress?: () => void;
};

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
