import {useEffect, useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {getToastLook, toastBox} from '#/components/messages/toastLook';
import {textStyles} from '#/components/text/textStyles';
import {hostToasts, type Toast} from '#/core/toasts';
import {Icon} from '#/svg/Icon';
import {fonts, spacing} from '#/theme/theme';

const SHOWN_MS = 4000;
const SHOWN_WITH_TEXT_MS = 8000;
/** Keeps the header visible. */
const TOP_DISTANCE = spacing.spacing10x;

/**
 * Shows the toasts of `showErrorToast` and `showSuccessToast` over every screen, until they are
 * pressed or time out.
 */
export function ToastHost() {
  const [toast, setToast] = useState<Toast | null>(null);
  const {top} = useSafeAreaInsets();

  useEffect(() => hostToasts(setToast), []);
  useEffect(() => {
    const shownMs = toast?.text ? SHOWN_WITH_TEXT_MS : SHOWN_MS;
    const timer = toast && setTimeout(() => setToast(null), shownMs);
    return () => clearTimeout(timer ?? undefined);
  }, [toast]);

  if (!toast) {
    return null;
  }
  const {title, text, type} = toast;
  const {color, background, icon} = getToastLook(type);
  const isError = type === 'error';
  return (
    <Pressable
      aria-live={isError ? 'assertive' : 'polite'}
      onPress={() => setToast(null)}
      role={isError ? 'alert' : 'status'}
      style={[toastBox, {top: top + TOP_DISTANCE, borderColor: color, backgroundColor: background}]}
    >
      <Icon color={color} name={icon} size={24} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[textStyles.body, Boolean(text) && fonts.medium]}>
          {title}
        </Text>
        {Boolean(text) && (
          <Text numberOfLines={4} style={textStyles.body}>
            {text}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({texts: {flex: 1}});
