import {NavigationContext} from '@react-navigation/native';
import {createContext, useContext, useEffect, useRef} from 'react';
import type {Text} from 'react-native';
import {focusHeading} from '#/platform/focusHeading';

/** By then a screen has slid in, and a sheet that closed has given the focus back. */
const SETTLING_MS = 500;

/**
 * Where headings may appear at once, in the order in which they are told of. What a screen says
 * itself, such as "Thank you", tells more than its name in the header.
 */
const PLACES = ['sheet', 'screen', 'header', 'part'] as const;
type Place = (typeof PLACES)[number];

interface Heading {
  place: Place;
  /** The text, while the person is on its screen. */
  find: () => Text | null;
}

let headings: Heading[] = [];
let timer: ReturnType<typeof setTimeout>;

function announce() {
  const inFront = headings.filter(({find}) => find());
  headings = [];
  const [heading] = PLACES.flatMap(place => inFront.filter(other => other.place === place));
  const name = inFront.find(({place}) => place === 'screen' || place === 'header');
  const text = heading?.find();
  if (text) {
    focusHeading(text, name?.find() ?? undefined);
  }
}

function useAnnouncedHeading(place: Place, text: string, isShown = true) {
  const heading = useRef<Text>(null);
  // A gate stands outside of the navigators.
  const navigation = useContext(NavigationContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text is another heading
  useEffect(() => {
    if (!isShown) {
      return;
    }
    const find = () => (!navigation || navigation.isFocused() ? heading.current : null);
    const show = () => {
      headings.push({place, find});
      clearTimeout(timer);
      timer = setTimeout(announce, SETTLING_MS);
    };
    show();
    return navigation?.addListener('focus', show);
  }, [navigation, text, place, isShown]);
  return heading;
}

/** Makes a text the heading of its screen: whoever comes to the screen is told of it. */
export function useHeading(text: string, level: 1 | 2) {
  const ref = useAnnouncedHeading(level === 1 ? 'header' : 'screen', text);
  return {'aria-level': level, ref, role: 'heading'} as const;
}

/** For the title of a sheet. It is there only while the sheet is. */
export const useSheetHeading = () => useAnnouncedHeading('sheet', '');

/** Whether the part of a screen has opened that a component belongs to. */
export const IsSectionOpen = createContext(false);

/** For the title in a part that opens on a screen, such as the next step of a purchase. */
export const useSectionHeading = () => useAnnouncedHeading('part', '', useContext(IsSectionOpen));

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
