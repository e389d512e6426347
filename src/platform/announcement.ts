/**
 * When a screen reader announces a text: "alert" and "status" as soon as it appears, "change" only when
 * it replaces another text.
 */
export type Announcement = 'alert' | 'status' | 'change';

type AnnouncedText = string | false | null | undefined;

/**
 * Returns accessibility properties for the element that contains the text. With them, a browser announces the
 * text.
 */
export function useAnnouncement(text: AnnouncedText, kind: Announcement = 'alert') {
  if (kind === 'change') {
    return {'aria-live': 'polite'} as const;
  }
  return text ? ({role: kind} as const) : {};
}

/**
 * Makes a screen reader read something that is otherwise only visible, such as how many digits are typed.
 * Does nothing in a browser.
 */
export const announce = (_text: string) => {};
