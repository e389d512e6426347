import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {GridItem} from '#/components/cards/GridItem';
import {textStyles} from '#/components/text/textStyles';
import {spacing} from '#/theme/theme';

type PillEntryPointProps = {icon: ReactNode; title: string; subTitle?: string; onPress: () => void};

/** A small card, half as wide as the row. */
export function PillEntryPoint({icon, title, subTitle, onPress}: PillEntryPointProps) {
  return (
    <GridItem splits="50%">
      <MultiplatformPressable onPress={onPress}>
        <ElevatedContainer customStyles={styles.card}>
          {icon}
          <View style={styles.texts}>
            <Text numberOfLines={subTitle ? 1 : 2} style={textStyles.bold}>
              {title}
            </Text>
            {subTitle && <Text style={textStyles.body}>{subTitle}</Text>}
          </View>
        </ElevatedContainer>
      </MultiplatformPressable>
    </GridItem>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
    padding: spacing.spacing1x,
  },
  texts: {flex: 1},
});
