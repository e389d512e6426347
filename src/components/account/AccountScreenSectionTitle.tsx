import {FittingText} from '#/components/text/FittingText';
import {textStyles} from '#/components/text/textStyles';

export function AccountScreenSectionTitle({title}: {title: string}) {
  return (
    <FittingText accessibilityRole="header" style={[textStyles.heading, {flexShrink: 1}]}>
      {title}
    </FittingText>
  );
}
