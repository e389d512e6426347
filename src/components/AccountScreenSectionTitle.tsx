import {FittingText} from './FittingText';
import {textStyles} from './textStyles';

export function AccountScreenSectionTitle({title}: {title: string}) {
  return (
    <FittingText accessibilityRole="header" style={[textStyles.heading, {flexShrink: 1}]}>
      {title}
    </FittingText>
  );
}
