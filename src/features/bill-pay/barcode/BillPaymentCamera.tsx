import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {TextButton} from '#/components/buttons/TextButton';
import {Spinner} from '#/components/messages/Spinner';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {BarcodeCamera, type BarcodeCameraProps} from '#/platform/BarcodeCamera';
import {Icon} from '#/svg/Icon';
import {colors, spacing} from '#/theme/theme';
import {BillPaymentModalHeader} from './BillPaymentModalHeader';

type BillPaymentCameraProps = {
  goBack: () => void;
  openManualBarcodeEntry: () => void;
  /** Called with every code that the camera reads. */
  readBarcode: (code: string) => void;
  onUnavailable: BarcodeCameraProps['onUnavailable'];
};

export function BillPaymentCamera({
  goBack,
  openManualBarcodeEntry,
  readBarcode,
  onUnavailable,
}: BillPaymentCameraProps) {
  /** Whether the phone has a torch. Undefined until the camera has started. */
  const [hasTorch, setHasTorch] = useState<boolean>();
  const [isTorchOn, setIsTorchOn] = useState(false);
  return (
    <>
      <BillPaymentModalHeader goBack={goBack} title={translate('barcode_entry_scan')} />
      <View style={styles.picture}>
        <BarcodeCamera
          isTorchOn={isTorchOn}
          onRead={readBarcode}
          onReady={setHasTorch}
          onUnavailable={onUnavailable}
        />
        <View style={styles.guide}>
          {hasTorch === undefined ? (
            <Spinner color={colors.surface} size="large" />
          ) : (
            <>
              <Text style={styles.help}>{translate('barcode_scan_help_text')}</Text>
              <View style={styles.line} />
            </>
          )}
        </View>
        {hasTorch && (
          <MultiplatformPressable
            accessibilityLabel={translate('barcode_torch')}
            accessibilityRole="switch"
            aria-checked={isTorchOn}
            onPress={() => setIsTorchOn(!isTorchOn)}
            style={styles.torch}
          >
            <Icon color={colors.surface} name={isTorchOn ? 'torch-on' : 'torch-off'} />
          </MultiplatformPressable>
        )}
      </View>
      <TextButton onPress={openManualBarcodeEntry} text={translate('barcode_entry_cta')} />
    </>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    height: 400,
    marginVertical: spacing.spacing1x,
    overflow: 'hidden',
    borderRadius: spacing.spacing1x,
    backgroundColor: colors.onSurface,
  },
  guide: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  help: {
    ...textStyles.bold,
    position: 'absolute',
    top: 0,
    width: '100%',
    padding: spacing.spacingOneAndHalfx,
    textAlign: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    color: colors.surface,
  },
  // The shadow makes the scan line visible on white paper.
  line: {
    width: '85%',
    height: 3,
    backgroundColor: colors.surface,
    boxShadow: '0 0 3px rgba(0, 0, 0, 0.8)',
  },
  torch: {
    position: 'absolute',
    bottom: spacing.spacing2x,
    alignSelf: 'center',
    padding: spacing.spacingOneAndHalfx,
    borderRadius: spacing.spacing3x,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
