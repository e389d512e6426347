import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import type {VipPlusContainer} from '#/api/types/vipPlus';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {ActionComponent} from '#/components/serverActions';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {colors, customColors, spacing} from '#/theme/theme';
import {AccountScreenSectionTitle} from '../components/AccountScreenSectionTitle';
import {vipPlusGradient} from '../vip-plus/components/vipPlusGradient';

/** The offer to subscribe to VIP Plus, which users know as ZUZ Evuz. */
export const VipPlusSection = ({offer}: {offer: VipPlusContainer}) => (
  <View style={styles.section}>
    <AccountScreenSectionTitle title={translate('vip_plus_join')} />
    <LinearGradient
      colors={vipPlusGradient}
      end={{x: 1, y: 1}}
      start={{x: 0, y: 0}}
      style={styles.card}
    >
      <Svg
        aria-hidden
        height="100%"
        style={StyleSheet.absoluteFill}
        viewBox="0 0 360 180"
        width="100%"
      >
        <Path d={GEMS_PATH} fill="none" stroke={colors.surface} strokeOpacity="0.12" />
      </Svg>
      <Text style={[textStyles.heading, styles.text]}>{offer.title}</Text>
      <Text style={[textStyles.body, styles.text]}>{offer.description}</Text>
      <ActionComponent action={{type: offer.actionType, label: '', payload: ''}}>
        {onPress => (
          <FlatButtonSmall
            color={customColors.goldGradient}
            onPress={onPress}
            style={styles.button}
            text={offer.actionLabel}
          />
        )}
      </ActionComponent>
    </LinearGradient>
  </View>
);

/** The outlines of two cut gems: a large one on the right, and a small one on the left. */
const GEMS_PATH =
  'M258 40h72l34 46-70 96-70-96zM224 86h140M258 40l18 46 18 96 18-96 18-46M276 86l18-46 18 46' +
  'M22 24h28l13 18-27 36L9 42zM9 42h54M22 24l7 18 7 36 7-36 7-18M29 42l7-18 7 18';

const styles = StyleSheet.create({
  section: {gap: spacing.spacing2x},
  card: {
    minHeight: 180,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacingHalfx,
    padding: spacing.gutter,
    overflow: 'hidden',
    borderRadius: spacing.spacing1x,
  },
  text: {color: colors.surface, textAlign: 'center'},
  button: {minWidth: '40%', marginTop: spacing.spacingOneAndHalfx},
});
