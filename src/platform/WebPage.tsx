import {ScriptedPage} from './ScriptedPage';

type WebPageProps = {
  address: string;
  userAgent?: string;
  onLoadStart: () => void;
  onLoadEnd: () => void;
  /** Called when the page fails to load. A browser reports that only while it is offline. */
  onError?: () => void;
  /** Called before the page loads another one. */
  mayOpen: (address: string) => boolean;
  /** The page is only looked at: it can't take the focus or affect anything around it. */
  isPicture?: boolean;
};

/** A page of the web that fills the view it is put in. */
export function WebPage({onError, onLoadEnd, ...page}: WebPageProps) {
  return (
    <ScriptedPage
      {...page}
      mayLeaveSite={page.isPicture}
      onError={() => {
        onError?.();
        onLoadEnd();
      }}
      onLoadEnd={onLoadEnd}
      onLoadProgress={() => {}}
      onMessage={() => {}}
      onNavigate={() => {}}
      ref={null}
      sharesCookies
      title={page.address}
    />
  );
}
