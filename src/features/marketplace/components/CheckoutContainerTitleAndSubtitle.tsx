import {Text} from 'react-native';
import {EditableBox} from '#/components/fields/EditableBox';
import {textStyles} from '#/components/text/textStyles';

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
