import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {GridItem} from '#/components/cards/GridItem';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {Icon, type IconName} from '#/svg/Icon';
import {spacing} from '#/theme/theme';

type PillEntryPointProps = {
  icon: ReactNode;
  title: string;
  subTitle?: string;
  subTitleIcon?: IconName;
  onPress: () => void;
};

/** Wide enough for the icon and a long word beside it. */
const MIN_WIDTH = 165;

/** A small card with an icon and a text. Two of these cards share a row if there is enough space. */
export function PillEntryPoint({
  icon,
  title,
  subTitle,
  subTitleIcon,
  onPress,
}: PillEntryPointProps) {
  return (
    <GridItem leastWidth={MIN_WIDTH} splits="50%">
      <MultiplatformPressable onPress={onPress} style={styles.button}>
        <ElevatedContainer customStyles={styles.card}>
          {icon}
          <View style={styles.texts}>
            <Text numberOfLines={2} style={textStyles.bold}>
              {title}
            </Text>
            {subTitle && (
              <View style={styles.subTitle}>
                <Text style={textStyles.body}>{subTitle}</Text>
                {subTitleIcon && <Icon color={readableBlue} name={subTitleIcon} size={16} />}
              </View>
            )}
          </View>
        </ElevatedContainer>
      </MultiplatformPressable>
    </GridItem>
  );
}

const styles = StyleSheet.create({
  // Makes both cards in a row equally high.
  button: {flexGrow: 1},
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
    padding: spacing.spacing1x,
  },
  texts: {flex: 1},
  subTitle: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingHalfx},
});
