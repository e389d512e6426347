import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Spinner} from '#/components/messages/Spinner';
import {textStyles} from '#/components/text/textStyles';
import {useAnnouncement} from '#/platform/announcement';
import {InertView} from '#/platform/InertView';
import {colors, spacing} from '#/theme/theme';

type LoadingVeilProps = {isShown: boolean; text?: string; children: ReactNode};

/** Lies over its children while nothing on them may be pressed. */
export function LoadingOverlay({isShown, text, children}: LoadingVeilProps) {
  const announcement = useAnnouncement(isShown && text, 'status');
  return (
    <View style={styles.place}>
      <InertView isInert={isShown} style={styles.place}>
        {children}
      </InertView>
      {isShown && (
        <View style={styles.veil}>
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
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing2x,
    // Dark enough for white words over a white screen.
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  text: {...textStyles.heading, textAlign: 'center', color: colors.surface},
});
