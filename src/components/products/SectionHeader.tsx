import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

export type SecondaryCta = {
  buttonText: string;
  onClick: () => void;
};

type SectionHeaderProps = {title: string; badge?: ReactNode; link?: SecondaryCta | null};

/** The title of a section, with a link to all items of the section. */
export function SectionHeader({title, badge, link}: SectionHeaderProps) {
  return (
    <View style={styles.row}>
      <View style={styles.titleAndBadge}>
        {title !== '' && (
          <Text aria-level={2} numberOfLines={2} role="heading" style={textStyles.title}>
            {title}
          </Text>
        )}
        {badge}
      </View>
      {link && (
        <MultiplatformPressable onPress={link.onClick} style={styles.link}>
          <Text numberOfLines={1} style={styles.linkText}>
            {link.buttonText}
          </Text>
        </MultiplatformPressable>
      )}
    </View>
  );
}

/** Reserves the space for a section's title that is still loading. */
export const SectionHeaderPlaceholder = () => <FadingPlaceholder style={styles.placeholder} />;

const styles = StyleSheet.create({
  placeholder: {
    width: 160,
    height: 16,
    marginTop: 26,
    marginBottom: 14,
    marginHorizontal: spacing.homeScreenPadding,
    borderRadius: spacing.spacing1x,
  },
  row: {
    minHeight: 44,
    marginTop: spacing.spacingOneAndHalfx,
    paddingHorizontal: spacing.homeScreenPadding,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
  },
  // If a long title leaves no space for the badge, the badge wraps below it.
  titleAndBadge: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.spacing1x,
    rowGap: spacing.spacingHalfx,
    marginVertical: spacing.spacing1x,
  },
  link: {maxWidth: '50%', minHeight: 44, justifyContent: 'center'},
  linkText: {...textStyles.body, textAlign: 'right', color: readableBlue},
});
