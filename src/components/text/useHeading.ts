import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useRef} from 'react';
import type {Text} from 'react-native';
import {focusHeading} from '#/platform/focusHeading';

/** By then a screen has slid in, and a sheet that closed has given the focus back. */
const SETTLING_MS = 500;

interface Heading {
  level: number;
  /** The text, while the person is on its screen. */
  find: () => Text | null;
}

let headings: Heading[] = [];
let timer: ReturnType<typeof setTimeout>;

/** What a screen says itself, such as "Thank you", tells more than its name in the header. */
function announce() {
  const inFront = headings.filter(({find}) => find());
  const own = inFront.find(({level}) => level > 1);
  headings = [];
  const name = inFront[0]?.find();
  if (name) {
    focusHeading(own?.find() ?? name, name);
  }
}

/** Makes a text the heading of its screen: whoever comes to the screen is told of it. */
export function useHeading(text: string, level: 1 | 2) {
  const heading = useRef<Text>(null);
  // A gate stands outside of the navigators.
  const navigation = useContext(NavigationContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text is another heading
  useEffect(() => {
    const find = () => (!navigation || navigation.isFocused() ? heading.current : null);
    const show = () => {
      headings.push({level, find});
      clearTimeout(timer);
      timer = setTimeout(announce, SETTLING_MS);
    };
    show();
    return navigation?.addListener('focus', show);
  }, [navigation, text, level]);
  return {'aria-level': level, ref: heading, role: 'heading'} as const;
}

/** For a part of a screen that gives way to another: who swaps them is led to the new one. */
export function useSwappedHeading(text: string) {
  const heading = useRef<Text>(null);
  const shown = useRef(text);
  useEffect(() => {
    if (heading.current && text !== shown.current) {
      focusHeading(heading.current);
    }
    shown.current = text;
  }, [text]);
  return {'aria-level': 2, ref: heading, role: 'heading'} as const;
}
