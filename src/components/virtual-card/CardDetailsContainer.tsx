import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {readableBlue} from '#/components/text/readableColor';
import {TextWithSubtext} from '#/components/text/TextWithSubtext';
import {customColors, spacing} from '#/theme/theme';

type CardDetailsContainerProps = {
  leftTitle: string;
  leftSubtitle: string;
  rightTitle?: string;
  rightSubtitle?: string;
  inStore?: boolean;
  /** A switch for the detail on the left, shown instead of the detail on the right. */
  overrideRightSubtitleWithToggle?: ReactElement;
};

/** Two details of a card, side by side. */
export function CardDetailsContainer({
  leftTitle,
  leftSubtitle,
  rightTitle = '',
  rightSubtitle = '',
  inStore = false,
  overrideRightSubtitleWithToggle,
}: CardDetailsContainerProps) {
  return (
    <View style={styles.row}>
      <Detail color={inStore ? readableBlue : undefined} title={leftTitle} value={leftSubtitle} />
      {overrideRightSubtitleWithToggle ? (
        <View style={styles.toggle}>{overrideRightSubtitleWithToggle}</View>
      ) : (
        <Detail title={rightTitle} value={rightSubtitle} />
      )}
    </View>
  );
}

type DetailProps = {title: string; value: string; color?: string};

const Detail = ({title, value, color}: DetailProps) => (
  <TextWithSubtext
    mainContainerStyle={styles.half}
    subtext={[value]}
    subtextStyle={[styles.value, color !== undefined && {color}]}
    text={title}
    textStyle={styles.title}
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing.spacing2x,
    padding: spacing.spacing2x,
    borderRadius: spacing.spacing1x,
    backgroundColor: customColors.greyBackground,
  },
  half: {flex: 1},
  toggle: {alignItems: 'flex-end', justifyContent: 'center'},
  title: {fontSize: 12},
  value: {fontWeight: 'bold', fontSize: 14},
});
