export type WebPageProps = {
  address: string;
  userAgent?: string;
  onLoadStart: () => void;
  onLoadEnd: () => void;
  /** Called when the page fails to load. Never called in a browser, which doesn't report that. */
  onError?: () => void;
  /** Called before the page loads another one. Never called in a browser. */
  mayOpen: (address: string) => boolean;
  /** The page is only looked at: it can't take the focus or affect anything around it. */
  isPicture?: boolean;
};

/** A page of the web that fills the view it is put in. */
export function WebPage({address, onLoadEnd, isPicture = false}: WebPageProps) {
  return (
    <iframe
      onLoad={onLoadEnd}
      sandbox={isPicture ? 'allow-scripts' : undefined}
      src={address}
      style={{flex: 1, border: 0}}
      tabIndex={isPicture ? -1 : undefined}
      title={address}
    />
  );
}
