/** A text style as React Native knows it, chosen by the back end. */
export type ServerTextStyle = Record<string, string | number>;

export interface PromotionBanner {
  backgroundColor: string;
  emoji: string;
  title: {label: string; style?: ServerTextStyle};
  subtitle?: {label: string; style?: ServerTextStyle};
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
