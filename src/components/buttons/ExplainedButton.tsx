import {StyleSheet, Text, View} from 'react-native';
import type {FlatButtonProps} from '#/components/buttons/FlatButton';
import {FlatButtonLarge} from '#/components/buttons/FlatButtonLarge';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {textStyles} from '#/components/text/textStyles';
import {useAnnouncement} from '#/platform/announcement';

type ExplainedButtonProps = {
  text: string;
  onPress: () => void;
  isLoading?: boolean;
  /** Ignores the second tap of a double tap. */
  isGuarded?: boolean;
  /** Use "text" if another button on the page gives the final confirmation. */
  mode?: FlatButtonProps['mode'];
  /** Disables the button. The text above the button shows the reason. */
  reason?: string | false;
  /** An error message about the last press, shown above the button. */
  error?: string;
};

/** A screen's main button, with a text above it that explains why it is disabled or what has failed. */
export function ExplainedButton({
  text,
  onPress,
  isLoading,
  isGuarded,
  mode,
  reason,
  error,
}: ExplainedButtonProps) {
  const explanation = !error && !isLoading && reason;
  const announcement = useAnnouncement(explanation, 'change');
  return (
    <>
      {error ? <ErrorLabel>{error}</ErrorLabel> : null}
      <View {...announcement} style={!explanation && styles.none}>
        {explanation ? <Text style={styles.explanation}>{explanation}</Text> : null}
      </View>
      <FlatButtonLarge
        disabled={isLoading || Boolean(reason)}
        isGuarded={isGuarded}
        loading={isLoading}
        mode={mode}
        onPress={onPress}
        text={text}
      />
    </>
  );
}

const styles = StyleSheet.create({
  explanation: {...textStyles.body, textAlign: 'center'},
  // Without an explanation, the element takes no space. It isn't removed, because browsers only announce a
  // text that is added to an existing element.
  none: {position: 'absolute'},
});
