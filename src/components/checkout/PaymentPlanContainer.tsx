import {StyleSheet, Text} from 'react-native';
import type {PaymentOption} from '#/api/types/loanOffer';
import {BadgesV2Container} from '#/components/badges/BadgesV2Container';
import {SelectableContainer} from '#/components/cards/SelectableContainer';
import {readableBlue} from '#/components/text/readableColor';
import {TextWithSubtext} from '#/components/text/TextWithSubtext';
import {textStyles} from '#/components/text/textStyles';
import {colors, spacing} from '#/theme/theme';

export type PaymentPlan = Pick<
  PaymentOption,
  'uuid' | 'tabInstallmentLabel' | 'title' | 'subtitle' | 'badgesV2'
>;

type PaymentPlanContainerProps = PaymentPlan & {
  /** The uuid of the selected plan, or an empty string. */
  selectedOption: string;
  onSelectedOption: (uuid: string) => void;
};

export function PaymentPlanContainer({
  uuid,
  tabInstallmentLabel,
  title,
  subtitle,
  badgesV2,
  selectedOption,
  onSelectedOption,
}: PaymentPlanContainerProps) {
  const hasBadge = !!badgesV2?.length;
  return (
    <SelectableContainer
      hasBadge={hasBadge}
      isSelected={selectedOption === uuid}
      onPress={() => onSelectedOption(uuid)}
    >
      <Text style={[textStyles.bold, styles.tab]}>{tabInstallmentLabel}</Text>
      <TextWithSubtext
        mainContainerStyle={styles.texts}
        subtext={[subtitle]}
        subtextStyle={textStyles.body}
        text={title}
        textStyle={styles.title}
      />
      {hasBadge && <BadgesV2Container badges={badgesV2} />}
    </SelectableContainer>
  );
}

const styles = StyleSheet.create({
  // The coloured label in the corner of the card. It takes up space above the texts, so that it never covers
  // them, even with a large font.
  tab: {
    alignSelf: 'flex-end',
    minWidth: spacing.spacing11x,
    marginTop: -spacing.gutter,
    marginRight: -spacing.gutter,
    marginBottom: 'auto',
    paddingHorizontal: spacing.spacing1x,
    paddingVertical: spacing.spacingQuarterx,
    overflow: 'hidden',
    borderBottomLeftRadius: 10,
    borderTopRightRadius: 9,
    backgroundColor: readableBlue,
    color: colors.surface,
    textAlign: 'center',
  },
  texts: {marginVertical: spacing.spacingHalfx},
  title: {color: readableBlue},
});
