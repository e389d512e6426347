import {Image, StyleSheet} from 'react-native';
import {type AppTheme, spacing} from '#/theme/theme';

const standardIcon = require('../../../../assets/icon.png');

/** The launcher icons, by the names that iOS uses for them. */
const icons: Record<string, typeof standardIcon> = {
  TavuLauncher: standardIcon,
  TavuLauncherAlt: require('../../../../assets/launcher/TavuLauncherAlt.png'),
  TavuLauncherLagoon: require('../../../../assets/launcher/TavuLauncherLagoon.png'),
  TavuLauncherGrapefruit: require('../../../../assets/launcher/TavuLauncherGrapefruit.png'),
  TavuLauncherPeach: require('../../../../assets/launcher/TavuLauncherPeach.png'),
  TavuLauncherViolet: require('../../../../assets/launcher/TavuLauncherViolet.png'),
};

/** The launcher icon that belongs to a theme. */
export const getLauncherForTheme = ({iconNames}: AppTheme) => (
  <Image source={icons[iconNames.ios] ?? standardIcon} style={styles.icon} />
);

const styles = StyleSheet.create({
  icon: {
    width: spacing.spacing7x,
    height: spacing.spacing7x,
    borderRadius: spacing.spacingOneAndHalfx,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.4)',
    boxShadow: '2px 2px 2px rgba(0, 0, 0, 0.2)',
  },
});
