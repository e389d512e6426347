export type WebPageProps = {
  address: string;
  userAgent?: string;
  onLoadStart: () => void;
  onLoadEnd: () => void;
  /** The page can't be had. A browser shows that by itself, and tells nobody. */
  onError?: () => void;
  /** Asked before the page gives way to another one. A browser tells nothing of a foreign page. */
  mayOpen: (address: string) => boolean;
  /** It is only looked at: it takes no focus, and may do nothing to what surrounds it. */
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
