import {useEffect, useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {getToastLook, toastBox} from '#/components/messages/toastLook';
import {textStyles} from '#/components/text/textStyles';
import {hostToasts, type Toast} from '#/core/toasts';
import {Icon} from '#/svg/Icon';
import {colors, fonts} from '#/theme/theme';

const SHOWN_MS = 4000;
const SHOWN_WITH_TEXT_MS = 8000;

/**
 * Shows the toasts of `showErrorToast` and `showSuccessToast` below every screen, until they are
 * pressed or time out. Many tell of what was left behind, to people who are on their way.
 */
export function ToastHost() {
  const [toast, setToast] = useState<Toast | null>(null);

  useEffect(() => hostToasts(setToast, () => setToast(null)), []);
  useEffect(() => {
    if (!toast) {
      return;
    }
    const timer = setTimeout(() => setToast(null), toast.text ? SHOWN_WITH_TEXT_MS : SHOWN_MS);
    return () => clearTimeout(timer);
  }, [toast]);

  if (!toast) {
    return null;
  }
  const {title, text, type} = toast;
  const {color, background, icon} = getToastLook(type);
  const isError = type === 'error';
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.place}>
      <Pressable
        aria-live={isError ? 'assertive' : 'polite'}
        onPress={() => setToast(null)}
        role={isError ? 'alert' : 'status'}
        style={[toastBox, {borderColor: color, backgroundColor: background}]}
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
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  place: {backgroundColor: colors.background},
  texts: {flex: 1},
});
