export interface ToastContent {
  type: 'error' | 'success' | 'info';
  title: string;
  text?: string;
  position?: 'top' | 'bottom';
}

/** Tells something in passing, over whatever screen is up. */
export async function showToast({type, title, text, position = 'bottom'}: ToastContent) {
  const {default: Toast} = await import('react-native-toast-message');
  Toast.show({type, text1: title, text2: text, position});
}
