import {readableBlue} from '#/components/text/readableColor';
import {Icon} from '#/svg/Icon';
import {customColors} from '#/theme/theme';

/** Only draws a radio button. The parent handles presses. */
export function ChoiceMark({isChosen}: {isChosen: boolean}) {
  return (
    <Icon
      color={isChosen ? readableBlue : customColors.tertiaryText}
      name={isChosen ? 'circle-dot' : 'circle'}
      size={24}
    />
  );
}
