import {type Ref, useEffect, useImperativeHandle, useRef} from 'react';
import {interceptNavigation} from './interceptNavigation';

export interface PageState {
  /** Empty if the browser doesn't reveal it. */
  address: string;
  /** The addresses of all pages that may be displayed, if `address` isn't certain. */
  inView?: string[];
  isLoading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface PageFailure {
  /** The platform's error code. */
  code: number;
  description: string;
  address: string;
}

export interface ScriptedPageHandle {
  /** Runs the script in the current page. */
  runScript(script: string): void;
  goBack(): void;
  goForward(): void;
  reload(): void;
}

export type ScriptedPageProps = {
  ref: Ref<ScriptedPageHandle>;
  /** The address of the first page. */
  address: string;
  /** The page's name for screen readers in a browser. On phones they read the page's own title. */
  title: string;
  userAgent?: string;
  /** iOS only: whether the page uses the app's cookies instead of its own. */
  sharesCookies?: boolean;
  onLoadStart: () => void;
  /** From 0 to 1. */
  onLoadProgress: (progress: number) => void;
  /** Called after a successful load. In a browser, pages of other origins can't run the app's scripts. */
  onLoadEnd: (canRunScripts: boolean) => void;
  onError: (failure: PageFailure) => void;
  /** Called when the page, its history or its loading state has changed. */
  onNavigate: (state: PageState) => void;
  /** Called with messages from the page's scripts. `sender` is the address, or only the origin. */
  onMessage: (text: string, sender: string) => void;
  /** Called before the page navigates. Returns whether it may. */
  mayOpen: (address: string) => boolean;
  /**
   * Whether the page may open other sites. By default they open outside of the app, so that none can pass
   * itself off as ours.
   */
  mayLeaveSite?: boolean;
  /** Whether the page is only displayed. In a browser, it then can't take the focus or affect the app. */
  isDisplayOnly?: boolean;
};

/** What the page in the frame may do. `allow-top-navigation` is missing, so that it can't replace the app. */
const RIGHTS =
  'allow-downloads allow-forms allow-modals allow-popups allow-same-origin allow-scripts';

/** The object through which the page's scripts send messages, with the name that it has on phones. */
interface PageWindow extends Window {
  ReactNativeWebView?: {postMessage: (text: string) => void};
}

/** Returns undefined for a page of another origin, because browsers block access to it. */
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

/** Intercepts clicks on links as well, because not every browser has the `navigate` event. */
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
 * A web page in which the app can run scripts and receive their messages. In a browser this only
 * works for pages of the app's own origin; others are just shown.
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
      page.ReactNativeWebView = {postMessage: text => handlers.current.onMessage(text, href)};
      watchNavigation(page, next => {
        const {mayOpen, mayLeaveSite} = handlers.current;
        return interceptNavigation(next, mayOpen, mayLeaveSite ? undefined : [address, href]);
      });
      page.addEventListener('pagehide', () => handlers.current.onLoadStart());
    }
    // Not every browser reports its history.
    const {canGoBack = false, canGoForward = false} = page?.navigation ?? {};
    props.onNavigate({address: href, isLoading: false, canGoBack, canGoForward});
  }

  return (
    <iframe
      onLoad={handleLoad}
      ref={frame}
      sandbox={props.isDisplayOnly ? 'allow-scripts' : RIGHTS}
      src={address}
      style={{flex: 1, border: 0}}
      tabIndex={props.isDisplayOnly ? -1 : undefined}
      title={props.title}
    />
  );
}
