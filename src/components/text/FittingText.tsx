import {type Ref, useImperativeHandle, useLayoutEffect, useRef} from 'react';
import {StyleSheet, Text, type TextProps} from 'react-native';

const SMALLEST_SCALE = 0.6;

/** One line of text (or `numberOfLines`) that gets smaller until it fits in its place. */
export function FittingText({numberOfLines = 1, ref, ...props}: TextProps & {ref?: Ref<Text>}) {
  const text = useRef<Text>(null);
  useImperativeHandle(ref, () => text.current as Text);
  const isScaled = useRef(false);
  const {fontSize = 14} = StyleSheet.flatten(props.style) ?? {};

  function fit() {
    const element = text.current as unknown as HTMLElement;
    const words = document.createRange();
    words.selectNodeContents(element);
    // Part of a pixel too much is enough for the browser to cut a text off.
    const isCut = () =>
      words.getBoundingClientRect().width > element.getBoundingClientRect().width ||
      element.scrollWidth > element.clientWidth ||
      element.scrollHeight > element.clientHeight + 2;
    let scale = 1;
    // Only if it was changed, since each change makes the browser lay out the whole page again.
    if (isScaled.current) {
      element.style.fontSize = `${fontSize}px`;
    }
    while (isCut() && scale > SMALLEST_SCALE) {
      scale -= 0.05;
      element.style.fontSize = `${fontSize * scale}px`;
    }
    isScaled.current = scale < 1;
  }

  useLayoutEffect(fit);
  return <Text {...props} numberOfLines={numberOfLines} onLayout={fit} ref={text} />;
}
