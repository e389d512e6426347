import type {ReactNode} from 'react';

export type PdfPagesProps = {
  /** The address of the document, as returned by `storePdf`. */
  uri: string;
  title: string;
  /** Called on phones if the document can't be displayed. Browsers show an error of their own. */
  onError: () => void;
  /** Renders a button for downloading the document, in browsers that can't display its pages. */
  renderDownload: (download: () => void) => ReactNode;
};

/** Shows all pages of a document, one below the other. */
export function PdfPages({uri, title, renderDownload}: PdfPagesProps) {
  const download = () =>
    Object.assign(document.createElement('a'), {href: uri, download: title}).click();
  return navigator.pdfViewerEnabled ? (
    <iframe src={uri} style={{flex: 1, border: 0}} title={title} />
  ) : (
    renderDownload(download)
  );
}
