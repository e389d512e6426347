import {Fragment, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {StatementDetails} from '#/api/types/useEverywhere';
import {IconButton} from '#/components/buttons/IconButton';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {DownArrow, UpArrow} from '#/components/cards/listArrows';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {AmountOverviewLabelValuePair} from '#/components/checkout/AmountOverviewLabelValuePair';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';

/** The balance of a statement. A press shows or hides the amounts that make it up. */
export function StatementBalance({statement}: {statement: StatementDetails}) {
  const {balance, formattedCycleDates, pdfLink, transactions} = statement;
  const count = transactions.reduce((sum, day) => sum + day.transactions.length, 0);
  const [isOpen, setIsOpen] = useState(count === 0);
  const pdfAddress = pdfLink?.value;
  const parts = [
    statement.startingBalance,
    statement.paymentsAndCredits,
    statement.newCharges,
    statement.fees,
  ].filter(part => part != null);
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text style={[textStyles.title, styles.label]}>{balance.label}</Text>
        {pdfAddress && (
          <IconButton
            color={readableBlue}
            icon="download"
            label={translate('document_download')}
            onPress={() =>
              navigate({
                routeName: 'PDFViewer',
                params: {title: formattedCycleDates, sourceURI: pdfAddress},
              })
            }
            style={styles.download}
          />
        )}
      </View>
      <ElevatedContainer customStyles={styles.card}>
        <MultiplatformPressable
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.row}
        >
          <View style={styles.label}>
            <Text style={styles.balance}>{balance.value.displayValue}</Text>
            <Text style={textStyles.body}>{`${count} ${translate('transactions', {count})}`}</Text>
          </View>
          {isOpen ? <UpArrow /> : <DownArrow />}
        </MultiplatformPressable>
        {isOpen &&
          parts.map(part => (
            <Fragment key={part.label}>
              <TavuDivider />
              <AmountOverviewLabelValuePair pair={part} />
            </Fragment>
          ))}
      </ElevatedContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {paddingTop: spacing.spacing1x, paddingBottom: spacing.spacing3x},
  head: {minHeight: 44, flexDirection: 'row', alignItems: 'center'},
  label: {flex: 1},
  download: {alignItems: 'flex-end'},
  card: {gap: spacing.spacingOneAndHalfx},
  row: {flexDirection: 'row', alignItems: 'center'},
  balance: {...textStyles.figure, color: readableBlue},
});
