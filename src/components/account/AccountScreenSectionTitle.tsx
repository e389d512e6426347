/*
 * Renders a section title that assistive technology sees as a level-two heading and that can
 * shrink inside a row.
 */
import {FittingText} from '#/components/text/FittingText';
import {textStyles} from '#/components/text/textStyles';

export function AccountScreenSectionTitle({title}: {title: string}) {
  return (
    <FittingText aria-level={2} role="heading" style={[textStyles.heading, {flexShrink: 1}]}>
      {title}
    </FittingText>
  );
}
