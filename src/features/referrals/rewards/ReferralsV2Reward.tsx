import {StyleSheet, Text, View} from 'react-native';
import type {RewardCard} from '#/api/types/referrals';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {Present} from '#/svg/marks/Present';
import {fonts, spacing} from '#/theme/theme';

type ReferralsV2RewardProps = {
  reward: RewardCard;
  cta?: () => void;
};

/** A reward, and the condition for earning it. */
export function ReferralsV2Reward({reward, cta}: ReferralsV2RewardProps) {
  const {amount, cardTitle, description, secondaryAmount, secondaryDescription} = reward;
  const content = (
    <>
      <Present size={40} />
      <View style={styles.lines}>
        <Text style={textStyles.caption}>{cardTitle}</Text>
        <Prize amount={amount} description={description} />
        {!!secondaryDescription && (
          <Prize amount={secondaryAmount} description={secondaryDescription} />
        )}
      </View>
    </>
  );
  return (
    <ElevatedContainer customStyles={styles.card}>
      {cta ? (
        <MultiplatformPressable onPress={cta} style={styles.row}>
          {content}
        </MultiplatformPressable>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
    </ElevatedContainer>
  );
}

const Prize = ({amount, description}: {amount?: string | null; description: string}) => (
  <Text style={textStyles.body}>
    {!!amount && <Text style={styles.amount}>{amount} </Text>}
    {description}
  </Text>
);

const styles = StyleSheet.create({
  card: {padding: 0},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacingOneAndHalfx,
    padding: spacing.gutter,
  },
  lines: {flex: 1, gap: spacing.spacingQuarterx},
  amount: {...fonts.medium, color: readableBlue},
});
