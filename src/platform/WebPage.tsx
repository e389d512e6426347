import {ScriptedPage} from './ScriptedPage';

type WebPageProps = {
  address: string;
  userAgent?: string;
  onLoadStart: () => void;
  onLoadEnd: () => void;
  /** Called when the page fails to load. A browser only reports this while it is offline. */
  onError?: () => void;
  /** Called before the page opens another address. Returns whether the page may open it. */
  mayOpen: (address: string) => boolean;
  /** True for a page that the user only looks at. In a browser, it can't take the focus or affect the app. */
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
      sharesCookies
      title={page.address}
    />
  );
}
