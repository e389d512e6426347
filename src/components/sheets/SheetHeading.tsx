import {Text, type TextProps} from 'react-native';
import {useSheetHeading} from '#/components/text/useHeading';

/** The title of a sheet, or else its first text: a screen reader is led there when the sheet opens. */
export const SheetHeading = (props: TextProps) => <Text ref={useSheetHeading()} {...props} />;
