import {StyleSheet, Text} from 'react-native';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {customColors, secondaryFont} from '#/theme/theme';

const NAME = 'tavu';

/** The app's name, for blue backgrounds. Set `isTitle` if the page has no other title. */
export function Logo({isTitle = false}: {isTitle?: boolean}) {
  const LogoText = isTitle ? ScreenTitle : Text;
  return <LogoText style={styles.logo}>{NAME}</LogoText>;
}

const styles = StyleSheet.create({
  logo: {...secondaryFont.medium, fontSize: 44, lineHeight: 52, color: customColors.white},
});
