import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconButton} from '#/components/buttons/IconButton';
import {readableBlue} from '#/components/text/readableColor';
import {translate} from '#/localisation/i18n';
import {colors, customColors, shadows, spacing} from '#/theme/theme';
import {AccountScreenSectionTitle} from '../components/AccountScreenSectionTitle';

type StreakCardProps = {title: string; onInfoPress: () => void; children: ReactNode};

/** A card about the user's streak of payments, with a button that opens an explanation. */
export function StreakCard({title, onInfoPress, children}: StreakCardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <AccountScreenSectionTitle title={title} />
        <IconButton
          color={readableBlue}
          displayAndroidAsIOS
          icon="info"
          label={`${translate('interstitial_screen_learn_more')}: ${title}`}
          onPress={onInfoPress}
          size={22}
          style={styles.info}
        />
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: spacing.gutter,
    paddingTop: spacing.spacingHalfx,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  info: {marginRight: -spacing.spacingOneAndHalfx},
  content: {
    padding: spacing.spacing2x,
    borderRadius: spacing.spacing1x,
    backgroundColor: colors.surface,
    boxShadow: shadows.small,
  },
});
