import {DocumentPages} from '#/components/screens/DocumentPages';
import {usePdfStorage} from '#/components/screens/usePdfStorage';

type PDFViewerScreenProps = {route: {params?: {title?: string; sourceURI?: string}}};

/** Shows the PDF at `sourceURI`. */
export function PDFViewerScreen({route: {params}}: PDFViewerScreenProps) {
  const {isLoading, onUnreadable, pdfUri, refetch} = usePdfStorage(params?.sourceURI);
  return (
    <DocumentPages
      isLoading={isLoading}
      onRetry={params?.sourceURI ? refetch : undefined}
      onUnreadable={onUnreadable}
      pdfUri={pdfUri}
      title={params?.title ?? ''}
    />
  );
}
