import {Text, type TextProps} from 'react-native';
import {useSheetHeading} from '#/components/text/useHeading';

/** The title of a sheet or, if it has none, its first text. Screen readers focus it when the sheet opens. */
export const SheetHeading = (props: TextProps) => <Text ref={useSheetHeading()} {...props} />;
