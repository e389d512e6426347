/** A text style as React Native knows it, chosen by the back end, which goes over the app's. */
export type ServerTextStyle = Record<string, string | number>;

interface StyledLabel {
  label: string;
  style?: ServerTextStyle | null;
}

export interface PromotionBanner {
  backgroundColor: string;
  emoji: string;
  title: StyledLabel;
  subtitle?: StyledLabel | null;
}

/** A card with a title, a text and a button whose meaning the back end decides. */
export interface ServerNotice {
  title?: string;
  description?: string;
  actionLabel?: string;
  actionType?: string;
  actionPayload?: string | null;
}

export interface ServerBanner extends ServerNotice {
  /** "INFO" is a calm banner, every other one an alert. */
  bannerType?: string;
}
