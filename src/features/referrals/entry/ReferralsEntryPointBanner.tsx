import {LinearGradient} from 'expo-linear-gradient';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {useDispatch} from 'react-redux';
import type {ReferralsV2ProgramInfo} from '#/api/types/referrals';
import {RoundedButton} from '#/components/buttons/RoundedButton';
import {MissingPart} from '#/components/messages/MissingPart';
import {ActionComponent, type ServerActionEventName} from '#/components/serverActions';
import {darkenForWhiteText} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {Picture} from '#/platform/Picture';
import {type AppTheme, colors, loadingAppTheme, shadows, spacing} from '#/theme/theme';
import {getReferralsV2ProgramInfo} from '../actions';

type ReferralsEntryPointBannerProps = {
  /** The user's referral programme. Null or undefined until loaded. */
  referralProgramInfoV2?: ReferralsV2ProgramInfo | null;
  appTheme?: AppTheme | null;
  /** The analytics event that is logged when the button is pressed. */
  analyticEventName: ServerActionEventName;
  customStyles?: StyleProp<ViewStyle>;
};

/**
 * The banner for inviting friends, with the back end's texts. Its space is reserved until they have loaded.
 */
export function ReferralsEntryPointBanner({
  referralProgramInfoV2,
  appTheme,
  analyticEventName,
  customStyles,
}: ReferralsEntryPointBannerProps) {
  const dispatch = useDispatch();
  if (!referralProgramInfoV2) {
    return (
      <View style={customStyles}>
        <MissingPart
          heights={[USUAL_HEIGHT]}
          onRetry={() => dispatch(getReferralsV2ProgramInfo())}
          record="programmeV2"
        />
      </View>
    );
  }
  const {accountEntryPoint} = referralProgramInfoV2;
  if (!accountEntryPoint) {
    return null;
  }
  const {cta, giftImageUrl, subtitle, title} = accountEntryPoint;
  const {start, end} = (appTheme ?? loadingAppTheme).colors;
  return (
    <View style={[styles.card, customStyles]}>
      <LinearGradient
        colors={[darkenForWhiteText(start), darkenForWhiteText(end)]}
        end={{x: 1, y: 0.5}}
        start={{x: 0, y: 0.5}}
        style={styles.ground}
      >
        <View style={[styles.gift, styles.leftGift]}>
          <Picture address={giftImageUrl} />
        </View>
        <View style={[styles.gift, styles.rightGift]}>
          <Picture address={giftImageUrl} />
        </View>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
        <ActionComponent action={cta} analyticsEventName={analyticEventName}>
          {onPress => (
            <RoundedButton onPress={onPress} style={styles.button} text={cta.label ?? ''} />
          )}
        </ActionComponent>
      </LinearGradient>
    </View>
  );
}

const USUAL_HEIGHT = 171;

/** The width of the space between the pictures of gifts. */
const MIDDLE_WIDTH = '72%';
const TEXT_STYLE = {maxWidth: MIDDLE_WIDTH, textAlign: 'center', color: colors.surface} as const;

const styles = StyleSheet.create({
  card: {borderRadius: spacing.spacing1x, boxShadow: shadows.card},
  ground: {
    alignItems: 'center',
    gap: spacing.spacing1x,
    padding: spacing.gutter,
    borderRadius: spacing.spacing1x,
    overflow: 'hidden',
  },
  // The pictures of gifts are partly outside the card, which clips them.
  gift: {position: 'absolute', width: '35%', maxWidth: 125, aspectRatio: 5 / 6},
  leftGift: {top: '30%', left: '-17%'},
  rightGift: {top: '8%', right: '-17%', transform: [{rotate: '352.67deg'}]},
  title: {...textStyles.body, ...TEXT_STYLE},
  subtitle: {...textStyles.heading, ...TEXT_STYLE},
  button: {width: MIDDLE_WIDTH, marginTop: spacing.spacing1x},
});
