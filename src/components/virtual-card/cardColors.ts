import {darkenForWhiteText, readableBlue} from '#/components/text/readableColor';
import {customColors} from '#/theme/theme';

const pink = darkenForWhiteText(customColors.tavuPink);

export const cardColor = (isPink: boolean) => (isPink ? pink : readableBlue);
