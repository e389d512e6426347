import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Spinner} from '#/components/messages/Spinner';
import {textStyles} from '#/components/text/textStyles';
import {useAnnouncement} from '#/platform/announcement';
import {InertView} from '#/platform/InertView';
import {colors, spacing} from '#/theme/theme';

type LoadingOverlayProps = {isShown: boolean; text?: string; children: ReactNode};

/** While `isShown` is set, covers the children with a spinner and blocks all input to them. */
export function LoadingOverlay({isShown, text, children}: LoadingOverlayProps) {
  const announcement = useAnnouncement(isShown && text, 'status');
  return (
    <View style={styles.place}>
      <InertView isInert={isShown} style={styles.place}>
        {children}
      </InertView>
      {isShown && (
        <View style={styles.overlay}>
          <Spinner color={colors.surface} size="large" />
          {text ? (
            <Text {...announcement} style={styles.text}>
              {text}
            </Text>
          ) : null}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {flex: 1},
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing2x,
    // Dark enough to make white text readable, even if the screen below is white.
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  text: {...textStyles.heading, textAlign: 'center', color: colors.surface},
});
