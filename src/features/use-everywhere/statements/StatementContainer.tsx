import {PixelRatio, StyleSheet, Text, View} from 'react-native';
import type {StatementSummary, StatementType} from '#/api/types/useEverywhere';
import {BadgeFrame} from '#/components/badges/BadgeFrame';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {usePressedKey} from '#/components/buttons/usePressedKey';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {Spinner} from '#/components/messages/Spinner';
import {ActionComponent} from '#/components/serverActions';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {getStatementDetails, getStatementDetailsV2} from '#/credit/actions';
import {Icon, type IconName} from '#/svg/Icon';
import {colors, customColors, spacing} from '#/theme/theme';
import {goToBatchFinancing} from '../actions';
import {useIsBusyWith} from '../useIsBusyWith';
import {BatchFinanceEntryPoint} from './BatchFinanceEntryPoint';

interface ContainerTypeProperties {
  icon: IconName;
  panelColor: string;
  pillColor: string;
  pillTextColor: string;
}

const propertiesByType: Record<StatementType, ContainerTypeProperties> = {
  ACTIVE: {
    icon: 'refresh',
    panelColor: '#E6F9EA',
    pillColor: customColors.citron,
    pillTextColor: customColors.secondaryText,
  },
  DUE: {
    icon: 'receipt',
    panelColor: '#E0F3FF',
    pillColor: customColors.secondaryText,
    pillTextColor: colors.surface,
  },
  OVERDUE: {
    icon: 'alert-circle',
    panelColor: '#FFD3D4',
    pillColor: readableColor(customColors.alert),
    pillTextColor: colors.surface,
  },
  PAID: {
    icon: 'receipt',
    panelColor: '#E0F3FF',
    pillColor: readableBlue,
    pillTextColor: colors.surface,
  },
};

/** Returns the look of a statement. A type that this version of the app doesn't know looks like `DUE`. */
const getContainerTypeProperties = (type: StatementType): ContainerTypeProperties =>
  propertiesByType[type] ?? propertiesByType.DUE;

type StatementContainerProps = {
  container: StatementSummary;
  onBatchFinance: (statementUuid: string) => void;
};

export function StatementContainer({container, onBatchFinance}: StatementContainerProps) {
  const {batchFinancingDetails, cycleDates, onPress, pillLabel, type, uuid} = container;
  const {icon, panelColor, pillColor, pillTextColor} = getContainerTypeProperties(type);
  const [pressedKey, setPressedKey] = usePressedKey(useIsBusyWith(goToBatchFinancing));
  const [openedKey, setOpenedKey] = usePressedKey(
    useIsBusyWith(getStatementDetails, getStatementDetailsV2),
  );
  const finance = () => {
    setPressedKey(uuid);
    onBatchFinance(uuid);
  };
  return (
    <ElevatedContainer customStyles={styles.card}>
      <ActionComponent action={onPress}>
        {start => (
          <MultiplatformPressable
            onPress={() => {
              setOpenedKey(uuid);
              start();
            }}
            style={styles.statement}
          >
            <View style={[styles.panel, {backgroundColor: panelColor}]}>
              {openedKey ? <Spinner /> : <Icon name={icon} />}
              <Text style={styles.dates}>{`${cycleDates.start} -\n${cycleDates.end}`}</Text>
            </View>
            <View style={styles.details}>
              <BadgeFrame style={{backgroundColor: pillColor}}>
                <Text style={[textStyles.badge, {color: pillTextColor}]}>{pillLabel}</Text>
              </BadgeFrame>
              <View style={styles.values}>
                {[container.topLeftContainer, container.bottomLeftContainer].map(
                  ({label, value}) => (
                    <View key={label} style={styles.value}>
                      <Text style={textStyles.caption}>{label}</Text>
                      <Text style={textStyles.title}>{value}</Text>
                    </View>
                  ),
                )}
              </View>
            </View>
          </MultiplatformPressable>
        )}
      </ActionComponent>
      {batchFinancingDetails && (
        <BatchFinanceEntryPoint
          entry={batchFinancingDetails}
          isLoading={pressedKey === uuid}
          onPress={finance}
        />
      )}
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {padding: 0, overflow: 'hidden'},
  statement: {flexDirection: 'row', flexWrap: 'wrap'},
  // If the text is so large that the statement's details move below this panel, the panel takes up the full
  // width.
  panel: {
    flexGrow: 1,
    flexBasis: 120,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing1x,
    paddingHorizontal: spacing.spacingHalfx,
    paddingVertical: spacing.spacing1x,
  },
  dates: {...textStyles.caption, textAlign: 'center'},
  details: {
    flexGrow: 99,
    flexShrink: 1,
    flexBasis: 112 * PixelRatio.getFontScale(),
    gap: spacing.spacingOneAndHalfx,
    padding: spacing.spacingOneAndHalfx,
  },
  values: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spacing.spacing2x,
    rowGap: spacing.spacing1x,
  },
  value: {flexGrow: 1, maxWidth: '100%', gap: spacing.spacingQuarterx},
});
