import {PixelRatio, StyleSheet, Text, View} from 'react-native';
import type {StackedReward} from '#/api/types/referrals';
import {RepaymentHeader} from '#/components/text/RepaymentHeader';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import {Icon} from '#/svg/Icon';
import {customColors, spacing} from '#/theme/theme';

type Tier = StackedReward['futureListItem'];

/** Returns a text such as "$1,500 in cash". */
const describePrize = ({first, second}: Tier['rewards'][number]) =>
  first ? `${PriceFormatter.formatWhole(first)} ${second}` : second;

/** The list of rewards, each with the number of friends that the user has to invite. */
export const FutureRewards = ({rewards}: {rewards: StackedReward[]}) => (
  <View style={styles.list}>
    <RepaymentHeader title={translate('referrals_rewards_screen.future_rewards_header')} />
    {rewards.map(({futureListItem}, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two tiers may have the same condition
      <TierRow key={index} tier={futureListItem} />
    ))}
  </View>
);

function TierRow({tier: {conditionStr, consumed, rewards}}: {tier: Tier}) {
  const box = consumed ? styles.reachedBox : styles.box;
  const text = consumed ? styles.reachedText : textStyles.body;
  return (
    <View style={styles.row}>
      <View style={[box, styles.condition]}>
        <Text style={[text, styles.centered]}>{conditionStr}</Text>
      </View>
      <View style={[box, styles.prizes]}>
        <Text style={[text, styles.prizeText]}>{rewards.map(describePrize).join(' + ')}</Text>
        {consumed && (
          <View aria-label={translate('referrals_rewards_screen.reached')} role="img">
            <Icon color={readableBlue} name="check-circle" size={20} />
          </View>
        )}
      </View>
    </View>
  );
}

const box = {
  minHeight: 50,
  padding: spacing.spacing1x,
  justifyContent: 'center',
  borderRadius: spacing.spacing1x,
} as const;

const styles = StyleSheet.create({
  list: {gap: spacing.spacing1x},
  row: {flexDirection: 'row', gap: spacing.spacing1x},
  box: {...box, backgroundColor: customColors.tavuLightGray},
  reachedBox: {...box, backgroundColor: customColors.bannerBlue},
  reachedText: {...textStyles.bold, color: readableBlue},
  condition: {width: 88 * PixelRatio.getFontScale()},
  centered: {textAlign: 'center'},
  prizes: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.spacingOneAndHalfx,
  },
  prizeText: {flex: 1},
});
