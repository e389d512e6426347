import {type Ref, useEffect, useImperativeHandle, useRef} from 'react';
import {interceptNavigation} from './interceptNavigation';

export interface PageState {
  /** The page's address. Empty if the browser doesn't reveal it. */
  address: string;
  isLoading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface PageFailure {
  /** The platform's error code. */
  code: number;
  description: string;
  address: string;
  /** Whether the previous page is still visible. Only iOS keeps it, instead of showing an error page. */
  isPageVisible?: boolean;
}

export interface ScriptedPageHandle {
  /** Runs the script in the current page. */
  runScript(script: string): void;
  goBack(): void;
  goForward(): void;
  reload(): void;
}

export type ScriptedPageProps = {
  ref?: Ref<ScriptedPageHandle>;
  /** The address of the first page. */
  address: string;
  /** The page's name for screen readers in a browser. On phones, screen readers use the page's own title. */
  title: string;
  userAgent?: string;
  /** iOS only: true if the page uses the app's cookies instead of its own. */
  sharesCookies?: boolean;
  onLoadStart: () => void;
  /** `progress` is a number from 0 to 1. */
  onLoadProgress?: (progress: number) => void;
  /** Called after a successful load. `canRunScripts` is false if a browser shows a page of another origin. */
  onLoadEnd: (canRunScripts: boolean) => void;
  onError: (failure: PageFailure) => void;
  /** Called when the page, its history or its loading state has changed. */
  onNavigate?: (state: PageState) => void;
  /** Called with messages from the page's scripts. `sender` is the page's address, or only its origin. */
  onMessage?: (text: string, sender: string) => void;
  /** Called before the page opens another address. Returns whether the page may open it. */
  mayOpen: (address: string) => boolean;
  /**
   * True if the page may open other sites inside the app. By default, other sites open in the browser, so
   * that users don't mistake them for a part of the app.
   */
  mayLeaveSite?: boolean;
  /** True for a page that the user only looks at. In a browser, it can't take the focus or affect the app. */
  isDisplayOnly?: boolean;
};

/**
 * The permissions of the page in the `iframe`. Without `allow-top-navigation`, the page can't replace the
 * app.
 */
const FRAME_PERMISSIONS =
  'allow-downloads allow-forms allow-modals allow-popups allow-same-origin allow-scripts';

/**
 * The window of a web page. Its scripts send messages to the app through `ReactNativeWebView`, as on phones.
 */
interface PageWindow extends Window {
  ReactNativeWebView?: {postMessage: (text: string) => void};
}

/**
 * Returns the window of the page in the frame. Returns undefined for a page of another origin, because
 * browsers block access to it.
 */
function readWindow(frame: HTMLIFrameElement | null): PageWindow | undefined {
  try {
    return frame?.contentWindow?.location.href ? frame.contentWindow : undefined;
  } catch {
    return undefined;
  }
}

function runScript(page: PageWindow | undefined, text: string) {
  if (page) {
    const script = page.document.createElement('script');
    script.textContent = text;
    page.document.head.append(script);
    script.remove();
  }
}

/**
 * Prevents the page from opening addresses that `mayOpen` rejects. Also intercepts clicks on links, because
 * not every browser has the `navigate` event.
 */
function watchNavigation(page: PageWindow, mayOpen: (address: string) => boolean) {
  page.document.addEventListener('click', event => {
    const link = (event.target as Element).closest('a');
    if (link && !mayOpen(link.href)) {
      event.preventDefault();
    }
  });
  page.navigation?.addEventListener('navigate', event => {
    if (!mayOpen(event.destination.url)) {
      event.preventDefault();
    }
  });
}

/**
 * A web page in which the app can run scripts, and which can send messages to the app. In a browser, both
 * only work for pages of the app's own origin.
 */
export function ScriptedPage(props: ScriptedPageProps) {
  const {ref, address} = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const handlers = useRef(props);
  handlers.current = props;

  useImperativeHandle(ref, () => ({
    runScript: script => runScript(readWindow(frame.current), script),
    goBack: () => readWindow(frame.current)?.history.back(),
    goForward: () => readWindow(frame.current)?.history.forward(),
    reload() {
      const page = readWindow(frame.current);
      if (page) {
        page.location.reload();
      } else if (frame.current) {
        frame.current.src = address;
      }
    },
  }));
  useEffect(() => handlers.current.onLoadStart(), []);

  function handleLoad() {
    const page = readWindow(frame.current);
    if (!page && !navigator.onLine) {
      props.onError({code: 0, description: 'Offline', address});
      return;
    }
    props.onLoadEnd(page !== undefined);
    const href = page?.location.href ?? '';
    if (page) {
      page.ReactNativeWebView = {postMessage: text => handlers.current.onMessage?.(text, href)};
      watchNavigation(page, next => {
        const {mayOpen, mayLeaveSite} = handlers.current;
        return interceptNavigation(next, mayOpen, mayLeaveSite ? undefined : [address, href]);
      });
      page.addEventListener('pagehide', () => handlers.current.onLoadStart());
    }
    // Not every browser reports whether the page can go back or forward.
    const {canGoBack = false, canGoForward = false} = page?.navigation ?? {};
    props.onNavigate?.({address: href, isLoading: false, canGoBack, canGoForward});
  }

  return (
    <iframe
      onLoad={handleLoad}
      ref={frame}
      sandbox={props.isDisplayOnly ? 'allow-scripts' : FRAME_PERMISSIONS}
      src={address}
      style={{flex: 1, border: 0}}
      tabIndex={props.isDisplayOnly ? -1 : undefined}
      title={props.title}
    />
  );
}
