import type {ReactNode} from 'react';

export type PdfPagesProps = {
  /** As `storePdf` gives it. */
  uri: string;
  title: string;
  /** Stands in for the pages in a browser that can't show them, and hands the document out. */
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
