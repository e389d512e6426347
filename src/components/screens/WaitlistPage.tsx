import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ScreenFooter} from '#/components/screens/ScreenFooter';
import {readableBlue} from '#/components/text/readableColor';
import {ScreenTitle} from '#/components/text/ScreenTitle';
import {textStyles} from '#/components/text/textStyles';
import {WaitlistIllustration} from '#/svg/illustrations/WaitlistIllustration';
import {customColors, spacing} from '#/theme/theme';

type WaitlistPageProps = {
  header: ReactNode;
  title?: string;
  description?: string;
  buttons: ReactNode;
  children?: ReactNode;
};

/** Shows users on the waitlist what they can do in the meantime. */
export function WaitlistPage({header, title, description, buttons, children}: WaitlistPageProps) {
  const {height} = useWindowDimensions();
  const {top, bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.screen, {paddingTop: top, paddingBottom: bottom}]}>
      <ScrollView bounces={false} contentContainerStyle={styles.message}>
        {header}
        <WaitlistIllustration height={0.22 * height} width={0.275 * height} />
        <ScreenTitle style={styles.title}>{title}</ScreenTitle>
        {description ? <Text style={styles.description}>{description}</Text> : null}
        {children}
      </ScrollView>
      <ScreenFooter style={styles.buttons}>{buttons}</ScreenFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: readableBlue},
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing4x,
    padding: spacing.gutter,
  },
  title: {...textStyles.figure, textAlign: 'center', color: customColors.tavuGreen},
  description: {
    ...textStyles.label,
    maxWidth: 400,
    textAlign: 'center',
    color: customColors.white,
  },
  buttons: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
  },
});
