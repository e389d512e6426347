export type WebPageProps = {
  address: string;
  userAgent?: string;
  onLoadStart: () => void;
  onLoadEnd: () => void;
  /** Asked before the page gives way to another one. A browser tells nothing of a foreign page. */
  mayOpen: (address: string) => boolean;
};

/** A page of the web that fills the view it is put in. */
export function WebPage({address, onLoadEnd}: WebPageProps) {
  return <iframe onLoad={onLoadEnd} src={address} style={{flex: 1, border: 0}} title={address} />;
}
