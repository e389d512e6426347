import {Text} from 'react-native';
import {EditableBox} from './EditableBox';
import {textStyles} from './textStyles';

type CheckoutContainerTitleAndSubtitleProps = {title: string; subtitle: string};

export function CheckoutContainerTitleAndSubtitle({
  title,
  subtitle,
}: CheckoutContainerTitleAndSubtitleProps) {
  return (
    <EditableBox title={title}>
      <Text style={textStyles.value}>{subtitle}</Text>
    </EditableBox>
  );
}
