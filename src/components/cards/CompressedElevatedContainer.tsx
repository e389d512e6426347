import {StyleSheet, Text, View} from 'react-native';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {Icon} from '#/svg/Icon';
import {colors, customColors, spacing} from '#/theme/theme';

type CompressedElevatedContainerProps = {
  headerString: string;
  firstRowTitle: string;
  firstRowSubtitle: string;
  secondRowTitle: string;
  secondRowSubtitle: string;
  thirdRowTitle: string;
  thirdRowSubtitle: string;
};

/** A card that explains something in three steps. Empty texts are left out. */
export function CompressedElevatedContainer({
  headerString,
  ...rows
}: CompressedElevatedContainerProps) {
  return (
    <ElevatedContainer customStyles={styles.card}>
      <View style={styles.header}>
        <Icon color={customColors.tavuBlue} name="contactless" size={STEP_NUMBER_SIZE} />
        <Text role="heading" style={[textStyles.title, styles.headerText]}>
          {headerString}
        </Text>
      </View>
      <TavuDivider />
      <View>
        <StepRow number={1} subtext={rows.firstRowSubtitle} text={rows.firstRowTitle} />
        <StepRow number={2} subtext={rows.secondRowSubtitle} text={rows.secondRowTitle} />
        <StepRow isLast number={3} subtext={rows.thirdRowSubtitle} text={rows.thirdRowTitle} />
      </View>
    </ElevatedContainer>
  );
}

type StepRowProps = {number: number; text: string; subtext: string; isLast?: boolean};

/** A numbered step, with a line down to the next one. */
function StepRow({number, text, subtext, isLast = false}: StepRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.track}>
        <View style={styles.marker}>
          <Text allowFontScaling={false} style={[textStyles.badge, styles.number]}>
            {number}
          </Text>
        </View>
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={[styles.texts, !isLast && styles.textsBeforeOthers]}>
        {text !== '' && <Text style={textStyles.bold}>{text}</Text>}
        {subtext !== '' && <Text style={textStyles.body}>{subtext}</Text>}
      </View>
    </View>
  );
}

const STEP_NUMBER_SIZE = 24;

const styles = StyleSheet.create({
  card: {gap: spacing.spacing2x},
  header: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  headerText: {flex: 1},
  row: {flexDirection: 'row', gap: spacing.spacingOneAndHalfx},
  track: {alignItems: 'center'},
  marker: {
    width: STEP_NUMBER_SIZE,
    height: STEP_NUMBER_SIZE,
    borderRadius: STEP_NUMBER_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readableBlue,
  },
  number: {color: colors.surface},
  line: {flex: 1, width: 2, backgroundColor: customColors.tavuBackgroundBlue},
  texts: {flex: 1, gap: spacing.spacingQuarterx, paddingTop: spacing.spacingQuarterx},
  textsBeforeOthers: {paddingBottom: spacing.spacing3x},
});
