import {StyleSheet, Text, View} from 'react-native';
import {FlatButton} from '#/components/buttons/FlatButton';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {usePressedKey} from '#/components/buttons/usePressedKey';
import {Spinner} from '#/components/messages/Spinner';
import {ActionComponent} from '#/components/serverActions';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {Icon} from '#/svg/Icon';
import {colors, customColors, spacing} from '#/theme/theme';
import type {DatedListItem} from './toFlatListDatedListItem';

type DatedRowProps = {
  item: DatedListItem;
  /** True while the request of a pressed row is pending. */
  isLoading: boolean;
};

/** A row of a `DatedTransactionsList`. After a press, the row shows a spinner until the response arrives. */
export function DatedRow({item, isLoading}: DatedRowProps) {
  const {cta, invertCtaColors, key, onDisplayPress, showIcon} = item;
  const [pressedKey, setPressedKey] = usePressedKey(isLoading);
  const isBusy = pressedKey === key;
  const follow = (start: () => void) => () => {
    setPressedKey(key);
    start();
  };
  const rowAction = onDisplayPress ?? (showIcon ? cta : undefined);
  return (
    <View style={styles.row}>
      {rowAction ? (
        <ActionComponent action={rowAction}>
          {start => (
            <MultiplatformPressable
              disabled={isBusy}
              onPress={follow(start)}
              style={styles.pressable}
            >
              <RowTexts item={item} />
              {showIcon && cta && (isBusy ? <Spinner /> : <Icon name="chevron-right" size={20} />)}
            </MultiplatformPressable>
          )}
        </ActionComponent>
      ) : (
        <View style={styles.pressable}>
          <RowTexts item={item} />
        </View>
      )}
      {cta && !showIcon && (
        <ActionComponent action={cta}>
          {start => (
            <FlatButton
              disabled={isBusy}
              isSmall
              loading={isBusy}
              mode={invertCtaColors ? 'text' : 'outlined'}
              onPress={follow(start)}
              text={cta.label ?? ''}
            />
          )}
        </ActionComponent>
      )}
    </View>
  );
}

function RowTexts({item}: {item: DatedListItem}) {
  const {isVoided, subtitle, title, titleAppend, type} = item;
  return (
    <View style={styles.texts}>
      <Text numberOfLines={2} style={textStyles.bold}>
        {title}
        {titleAppend ? <Text style={styles.time}>{` · ${titleAppend}`}</Text> : null}
      </Text>
      {subtitle ? (
        <Text numberOfLines={1} style={[textStyles.body, type === 'REPAYMENT' && styles.repayment]}>
          {isVoided ? (
            <Text style={styles.voided}>
              <Text style={styles.struck}>{subtitle}</Text>
              {`\u00A0${translate('use_everywhere_transaction_is_voided')}`}
            </Text>
          ) : (
            subtitle
          )}
        </Text>
      ) : null}
    </View>
  );
}

const gray = readableColor(customColors.tavuGray);

const styles = StyleSheet.create({
  row: {
    minHeight: spacing.spacing8x,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
    backgroundColor: colors.background,
  },
  pressable: {
    flex: 1,
    minHeight: spacing.spacing8x,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing1x,
  },
  texts: {flex: 1, gap: spacing.spacingQuarterx},
  time: {...textStyles.caption, color: gray},
  repayment: {color: readableBlue},
  voided: {color: gray},
  struck: {textDecorationLine: 'line-through'},
});
