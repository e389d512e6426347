import type {ReactNode} from 'react';

export type PdfPagesProps = {
  /** As returned by `storePdf`. */
  uri: string;
  title: string;
  /** Called if the document can't be displayed. Browsers show that themselves. */
  onError: () => void;
  /** Shown instead of the pages in browsers that can't display them. Downloads the document. */
  renderDownload: (download: () => void) => ReactNode;
};

/** All pages of a document, one under the other, in the browser's own viewer. */
export function PdfPages({uri, title, renderDownload}: PdfPagesProps) {
  const download = () =>
    Object.assign(document.createElement('a'), {href: uri, download: title}).click();
  return navigator.pdfViewerEnabled ? (
    <iframe src={uri} style={{flex: 1, border: 0}} title={title} />
  ) : (
    renderDownload(download)
  );
}
