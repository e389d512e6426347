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
  /** See `FlatButton`. */
  isGuarded?: boolean;
  /** As text it ends a step within the page, and doesn't read like signing. */
  mode?: FlatButtonProps['mode'];
  /** Why it can't be pressed yet. */
  reason?: string | false;
  /** What goes on while it loads. */
  progress?: string | false;
  /** Why the last press failed. */
  error?: string;
};

/** A screen's main button, with the reason why it can't be pressed or why it failed. */
export function ExplainedButton({
  text,
  onPress,
  isLoading,
  isGuarded,
  mode,
  reason,
  progress,
  error,
}: ExplainedButtonProps) {
  const explanation = !error && (isLoading ? progress : reason);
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
  // A browser only tells of words that come into something that is there, which then takes no room.
  none: {position: 'absolute'},
});
