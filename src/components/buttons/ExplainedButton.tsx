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
  /**
   * Use "text" if the button ends a step within the page, so that it doesn't look like the final
   * confirmation.
   */
  mode?: FlatButtonProps['mode'];
  /** Why the button is disabled. Without a reason, it is enabled. */
  reason?: string | false;
  /** Shown instead of `reason` while the button is loading. */
  progress?: string | false;
  /** Why the last press failed. */
  error?: string;
};

/** A screen's main button. The text above it says why it is disabled, or why the last press failed. */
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
  // Browsers only announce a text that is added to an existing element, so the empty parent stays and takes
  // no space.
  none: {position: 'absolute'},
});
