import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {VipPlusContainer} from '#/api/types/vipPlus';
import {textStyles} from '#/components/text/textStyles';
import {EvuzEmblem} from '#/svg/marks/EvuzEmblem';
import {VipEmblem} from '#/svg/marks/VipEmblem';
import {customColors, spacing} from '#/theme/theme';
import {GradientText} from './GradientText';

const VIP_NAME = 'VIP';
const PLUS_NAME = 'Plus';

type Benefits = NonNullable<VipPlusContainer['benefitsContainer']>['benefits'];

/** Compares the benefits of VIP with those of VIP Plus. */
export function BenefitsTable({benefits}: {benefits: Benefits}) {
  return (
    <View style={styles.table}>
      <View style={styles.row}>
        <View style={styles.titleColumn} />
        <View style={[styles.markColumn, styles.centered]}>
          <Text style={[textStyles.title, styles.white]}>{VIP_NAME}</Text>
        </View>
        <View style={[styles.markColumn, styles.centered]}>
          <GradientText style={textStyles.title}>{PLUS_NAME}</GradientText>
        </View>
      </View>
      {benefits.map(({title, isOnlyVipPlus}) => (
        <BenefitContainer isPlus isVip={!isOnlyVipPlus} key={title} title={title} />
      ))}
    </View>
  );
}

type BenefitContainerProps = {title: string; isVip: boolean; isPlus: boolean};

function BenefitContainer({title, isVip, isPlus}: BenefitContainerProps) {
  return (
    <View style={styles.row}>
      <View style={[styles.titleColumn, styles.cell]}>
        <Text style={[textStyles.body, styles.white]}>{title}</Text>
      </View>
      <Mark name={VIP_NAME}>{isVip && <VipEmblem />}</Mark>
      <Mark name={PLUS_NAME}>{isPlus && <EvuzEmblem />}</Mark>
    </View>
  );
}

function Mark({name, children}: {name: string; children: ReactNode}) {
  const naming = children
    ? ({accessible: true, role: 'img', 'aria-label': name} as const)
    : undefined;
  return (
    <View {...naming} style={[styles.markColumn, styles.cell, styles.centered]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  table: {gap: spacing.spacingHalfx},
  row: {flexDirection: 'row', gap: spacing.spacingHalfx},
  titleColumn: {flex: 4, paddingHorizontal: spacing.spacingOneAndHalfx},
  markColumn: {flex: 1},
  centered: {alignItems: 'center'},
  white: {color: customColors.white},
  cell: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: spacing.spacing1x,
    backgroundColor: 'rgba(5, 34, 66, 0.54)',
  },
});
