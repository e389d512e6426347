import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {textStyles} from '#/components/text/textStyles';
import {useCopiedText} from '#/components/text/useCopiedText';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {colors, spacing} from '#/theme/theme';
import {spellDigits} from './spellDigits';
import {useRevealed} from './useRevealed';

type VirtualCardVisualItemProps = {
  title: string;
  body: string;
  /** The text that is shown until the user reveals `body`. If both are equal, nothing is hidden. */
  mask: string;
  isRevealedByCopying?: boolean;
  /** Prevents the user from revealing or copying the value. */
  isLocked?: boolean;
};

/** A value on a card, which the user can reveal and copy. */
export function VirtualCardVisualItem({
  title,
  body,
  mask,
  isRevealedByCopying = true,
  isLocked = false,
}: VirtualCardVisualItemProps) {
  const {isRevealed, toggle} = useRevealed();
  const {copiedText, copy} = useCopiedText();
  const shown = isRevealed && !isLocked ? body : mask;
  return (
    <View style={styles.row}>
      <MultiplatformPressable
        accessibilityLabel={shown === body ? `${title}: ${spellDigits(body)}` : undefined}
        disabled={isLocked || mask === body}
        onPress={() => toggle(body)}
        style={styles.value}
      >
        <Text style={styles.title}>{title}</Text>
        <Text maxFontSizeMultiplier={1.1} style={styles.body}>
          {shown}
        </Text>
      </MultiplatformPressable>
      {!isLocked && (
        <MultiplatformPressable
          accessibilityLabel={translate('copy_named', {0: title})}
          onPress={() => {
            if (isRevealedByCopying) {
              toggle();
            }
            copy(body.replace(/\s/g, ''));
          }}
          style={styles.copy}
        >
          {copiedText === undefined ? (
            <Icon color={colors.surface} name="copy" size={16} />
          ) : (
            <Text style={styles.title}>{translate('ott_copy_to_clipboard')}</Text>
          )}
        </MultiplatformPressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  value: {minWidth: 60, minHeight: 44, flexShrink: 1, justifyContent: 'center'},
  title: {...textStyles.caption, color: colors.surface},
  body: {...textStyles.label, letterSpacing: 1, color: colors.surface},
  copy: {
    minWidth: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'flex-end',
    padding: spacing.spacingHalfx,
  },
});
