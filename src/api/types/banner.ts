/** A React Native text style from the back end, which overrides the app's own style. */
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

/** A card with a title, a text and a button. The back end chooses the button's action. */
export interface ServerNotice {
  title?: string;
  description?: string;
  actionLabel?: string;
  actionType?: string;
  actionPayload?: string | null;
}

export interface ServerBanner extends ServerNotice {
  /** "INFO" for information. All other values mean a warning. */
  bannerType?: string;
}
