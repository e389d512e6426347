import {StyleSheet, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {encode} from 'uqr';
import {readableBlue} from '#/components/text/readableColor';
import {TavuMark} from '#/svg/marks/TavuMark';
import {colors, spacing} from '#/theme/theme';

const MAX_SIZE = 264;
/** A larger logo would make the code unreadable. */
const LOGO_SIZE = 44;

type QrCodeProps = {
  text: string;
  accessibilityLabel: string;
};

/** Renders a text as a QR code. */
export function QrCode({text, accessibilityLabel}: QrCodeProps) {
  const {data, size: modules} = encode(text, {ecc: 'M', border: 0});
  // Each square of the code is a whole number of points wide, so that no light lines show between the
  // squares.
  const size = modules * Math.max(1, Math.floor(MAX_SIZE / modules));
  const squares = data.flatMap((row, y) =>
    row.flatMap((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : [])),
  );
  return (
    <View aria-label={accessibilityLabel} role="img" style={styles.code}>
      <Svg aria-hidden height={size} viewBox={`0 0 ${modules} ${modules}`} width={size}>
        <Path d={squares.join('')} fill={readableBlue} />
      </Svg>
      <View style={styles.logo}>
        <TavuMark size={28} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A QR code needs a white border.
  code: {
    padding: spacing.spacing3x,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
  },
  logo: {
    position: 'absolute',
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: spacing.spacingHalfx,
    borderColor: colors.surface,
    borderRadius: spacing.spacing1x,
    backgroundColor: readableBlue,
  },
});
