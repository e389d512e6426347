import {StyleSheet, Text} from 'react-native';
import {FlatButton} from '#/components/buttons/FlatButton';
import {textStyles} from '#/components/text/textStyles';

type ButtonSheetProps = {
  buttonText: string;
  buttonPressHandler: () => void;
  /** The text that the user agrees to by pressing the button. */
  infoText: string;
  isLoading?: boolean;
  buttonDisabled?: boolean;
};

export const ButtonSheet = ({
  buttonText,
  buttonPressHandler,
  infoText,
  isLoading = false,
  buttonDisabled = false,
}: ButtonSheetProps) => (
  <>
    <Text style={styles.info}>{infoText}</Text>
    <FlatButton
      disabled={buttonDisabled}
      isGuarded
      loading={isLoading}
      onPress={buttonPressHandler}
      text={buttonText}
    />
  </>
);

const styles = StyleSheet.create({info: {...textStyles.caption, textAlign: 'center'}});
