import {StyleSheet, Text} from 'react-native';
import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {textStyles} from '#/components/text/textStyles';

type ExplainedButtonProps = {
  text: string;
  onPress: () => void;
  isLoading: boolean;
  /** Why it can't be pressed yet. */
  reason?: string | false;
  /** What goes on while it loads. */
  progress?: string | false;
  /** What came of the last press. */
  error?: string;
};

/** What a screen is for, with the reason why it can't be pressed, or why it didn't work. */
export function ExplainedButton({
  text,
  onPress,
  isLoading,
  reason,
  progress,
  error,
}: ExplainedButtonProps) {
  const explanation = isLoading ? progress : reason;
  return (
    <>
      {error ? <ErrorLabel>{error}</ErrorLabel> : null}
      {!error && explanation ? <Text style={styles.explanation}>{explanation}</Text> : null}
      <FlatButtonLarge
        disabled={isLoading || Boolean(reason)}
        loading={isLoading}
        onPress={onPress}
        text={text}
      />
    </>
  );
}

const styles = StyleSheet.create({explanation: {...textStyles.body, textAlign: 'center'}});
