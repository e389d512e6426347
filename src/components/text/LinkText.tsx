import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {openAddress} from '#/platform/openAddress';
import {readableBlue} from './readableColor';

type LinkTextProps = {address: string; children: ReactNode; style?: StyleProp<TextStyle>};

/** A part of a text that opens a page outside of the app. */
export function LinkText({address, children, style}: LinkTextProps) {
  // Makes the text a real link in a browser, so that it can be reached by keyboard. Ignored on phones.
  const browserLink = {href: address};
  return (
    <Text
      accessibilityRole="link"
      {...browserLink}
      onPress={event => {
        event?.preventDefault();
        openAddress(address).catch(() => {});
      }}
      style={[styles.link, style]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  link: {color: readableBlue, textDecorationLine: 'underline'},
});
