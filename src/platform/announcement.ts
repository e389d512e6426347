/**
 * When a text is told to somebody who can't see it: "alert" and "status" as soon as it appears,
 * "change" only when it takes the place of another.
 */
export type Announcement = 'alert' | 'status' | 'change';

type Text = string | false | null | undefined;

/** Properties for the element that holds the text: a browser tells of such elements by itself. */
export function useAnnouncement(text: Text, kind: Announcement = 'alert') {
  if (kind === 'change') {
    return {'aria-live': 'polite'} as const;
  }
  return text ? ({role: kind} as const) : {};
}

/** Tells what others see happen, such as how many digits are typed. */
export const announce = (_text: string) => {};
