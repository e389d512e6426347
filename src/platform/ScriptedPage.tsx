import {type Ref, useEffect, useImperativeHandle, useRef} from 'react';
import {interceptNavigation} from './interceptNavigation';

export interface PageState {
  /** Empty when the browser keeps it to itself. */
  address: string;
  /** The pages that may be in view, if it isn't sure that the one at `address` is. */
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
  /** Runs in the page that is open at this moment. */
  runScript(script: string): void;
  goBack(): void;
  goForward(): void;
  reload(): void;
}

export type ScriptedPageProps = {
  ref: Ref<ScriptedPageHandle>;
  /** The address of the first page. */
  address: string;
  /** What a screen reader calls the page in a browser. A phone reads the page's own title. */
  title: string;
  userAgent?: string;
  /** On an iPhone a page has cookies of its own otherwise. */
  sharesCookies?: boolean;
  onLoadStart: () => void;
  /** From 0 to 1. */
  onLoadProgress: (progress: number) => void;
  /** The load went well. Not every page lets the app run scripts in it. */
  onLoadEnd: (canRunScripts: boolean) => void;
  onError: (failure: PageFailure) => void;
  /** The page, its history or its loading has changed. */
  onNavigate: (state: PageState) => void;
  /** Called with messages from the page's scripts. `sender` is at least the frame's origin. */
  onMessage: (text: string, sender: string) => void;
  /** Called before a page loads another one. */
  mayOpen: (address: string) => boolean;
  /** Other sites open outside of the app otherwise, so that none of them passes itself off as ours. */
  mayLeaveSite?: boolean;
  /** The page is only looked at: in a browser it can't take the focus or affect anything around it. */
  isPicture?: boolean;
};

/** Without `allow-top-navigation`, a page can't replace the app. */
const RIGHTS =
  'allow-downloads allow-forms allow-modals allow-popups allow-same-origin allow-scripts';

/** What scripts find in a page, on a phone as well as here. */
interface OwnWindow extends Window {
  ReactNativeWebView?: {postMessage: (text: string) => void};
}

/** A browser lets nobody look into a page of another origin. */
function readWindow(frame: HTMLIFrameElement | null): OwnWindow | undefined {
  try {
    return frame?.contentWindow?.location.href ? frame.contentWindow : undefined;
  } catch {
    return undefined;
  }
}

function runScript(page: OwnWindow | undefined, text: string) {
  if (page) {
    const script = page.document.createElement('script');
    script.textContent = text;
    page.document.head.append(script);
    script.remove();
  }
}

/** Not every browser asks before a page navigates, so clicks on links are intercepted as well. */
function watchNavigation(page: OwnWindow, mayOpen: (address: string) => boolean) {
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
      sandbox={props.isPicture ? 'allow-scripts' : RIGHTS}
      src={address}
      style={{flex: 1, border: 0}}
      tabIndex={props.isPicture ? -1 : undefined}
      title={props.title}
    />
  );
}
