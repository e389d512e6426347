import {NavigationContext} from '@react-navigation/native';
import {createContext, useContext, useEffect, useRef} from 'react';
import type {Text} from 'react-native';
import {focusHeading} from '#/platform/focusHeading';

/**
 * The delay before a heading gets the focus. It leaves time for a screen to slide in, and for a closed sheet
 * to return the focus.
 */
const FOCUS_DELAY_MS = 500;

/**
 * The places where a heading can be, by priority. If several headings appear at once, only the first gets the
 * focus. A title in the screen, such as "Thank you", comes before the title in the header, because it says
 * more.
 */
const HEADING_PLACES = ['sheet', 'screen', 'header', 'section'] as const;
type HeadingPlace = (typeof HEADING_PLACES)[number];

interface Heading {
  place: HeadingPlace;
  /** Returns the heading's element, or null if the heading isn't on the current screen. */
  getElement: () => Text | null;
}

let headings: Heading[] = [];
let timer: ReturnType<typeof setTimeout>;

function focusFirstHeading() {
  const visible = headings.filter(({getElement}) => getElement());
  headings = [];
  const [heading] = HEADING_PLACES.flatMap(place => visible.filter(other => other.place === place));
  const name = visible.find(({place}) => place === 'screen' || place === 'header');
  const text = heading?.getElement();
  if (text) {
    focusHeading(text, name?.getElement() ?? undefined);
  }
}

function useFocusedHeading(place: HeadingPlace, text: string, isShown = true) {
  const heading = useRef<Text>(null);
  // Undefined on screens outside of the navigators, such as the PIN lock.
  const navigation = useContext(NavigationContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text is another heading
  useEffect(() => {
    if (!isShown) {
      return;
    }
    const getElement = () => (!navigation || navigation.isFocused() ? heading.current : null);
    const show = () => {
      headings.push({place, getElement});
      clearTimeout(timer);
      timer = setTimeout(focusFirstHeading, FOCUS_DELAY_MS);
    };
    show();
    return navigation?.addListener('focus', show);
  }, [navigation, text, place, isShown]);
  return heading;
}

/**
 * Returns the properties for a screen's heading. Screen readers focus it when the user opens the screen or
 * returns to it.
 */
export function useHeading(text: string, level: 1 | 2) {
  const ref = useFocusedHeading(level === 1 ? 'header' : 'screen', text);
  return {'aria-level': level, ref, role: 'heading'} as const;
}

/** Returns the `ref` for the title of a sheet. Screen readers focus it when the sheet opens. */
export const useSheetHeading = () => useFocusedHeading('sheet', '');

/** Whether the section that contains a component is open. */
export const IsSectionOpen = createContext(false);

/** Returns the `ref` for a title in an `ExpandingSection`. Screen readers focus it when the section opens. */
export const useSectionHeading = () => useFocusedHeading('section', '', useContext(IsSectionOpen));

/**
 * Returns the properties for a heading that changes with the content below it. Screen readers focus it after
 * each change.
 */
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
