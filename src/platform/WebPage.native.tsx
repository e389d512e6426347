import {ScriptedPage} from './ScriptedPage';
import type {WebPageProps} from './WebPage';

export function WebPage({onError, onLoadEnd, ...page}: WebPageProps) {
  return (
    <ScriptedPage
      {...page}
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
