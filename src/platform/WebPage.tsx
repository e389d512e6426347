import {ScriptedPage} from './ScriptedPage';

type WebPageProps = {
  address: string;
  userAgent?: string;
  onLoadStart: () => void;
  onLoadEnd: () => void;
  /** Called when the page fails to load. A browser reports that only while it is offline. */
  onError?: () => void;
  /** Called before the page navigates. Returns whether it may. */
  mayOpen: (address: string) => boolean;
  /** Whether the page is only displayed. In a browser, it then can't take the focus or affect the app. */
  isDisplayOnly?: boolean;
};

/** A web page that fills its container. */
export function WebPage({onError, onLoadEnd, ...page}: WebPageProps) {
  return (
    <ScriptedPage
      {...page}
      mayLeaveSite={page.isDisplayOnly}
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
