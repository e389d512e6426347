import {readableBlue} from '#/components/text/readableColor';
import {Icon} from '#/svg/Icon';
import {customColors} from '#/theme/theme';

/** Says which one of several things is chosen. */
export function ChoiceMark({isChosen}: {isChosen: boolean}) {
  return (
    <Icon
      color={isChosen ? readableBlue : customColors.tertiaryText}
      name={isChosen ? 'circle-dot' : 'circle'}
      size={24}
    />
  );
}
