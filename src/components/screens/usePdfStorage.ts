import {useCallback, useEffect, useLayoutEffect, useRef, useState} from 'react';
import {reportError} from '#/core/reportError';
import {deletePdf, storePdf} from '#/platform/pdfFiles';

const DOCUMENT_ID = /\.com\/([\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12})/i;

/**
 * Downloads a document. Errors are logged without the address, because the address is all that is needed to
 * read the document.
 */
async function downloadDocument(address: string): Promise<string | undefined> {
  const [, id] = address.match(DOCUMENT_ID) ?? [];
  if (!id) {
    console.error('No PDF ID found in URL');
    return;
  }
  try {
    return await storePdf(address, `pdf_${id}.pdf`);
  } catch {
    console.error('Error downloading PDF');
  }
}

const deleteDocument = (uri: string) => deletePdf(uri).catch(reportError);

/** Downloads a document from the back end, and deletes the file when the screen closes. */
export function usePdfStorage(address?: string | null) {
  const [pdfUri, setPdfUri] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const latestRun = useRef(0);

  const refetch = useCallback(async () => {
    const run = ++latestRun.current;
    setHasFailed(false);
    setIsLoading(Boolean(address));
    if (!address) {
      return;
    }
    const uri = await downloadDocument(address);
    if (run === latestRun.current) {
      setPdfUri(previous => uri ?? previous);
      setIsLoading(false);
      setHasFailed(!uri);
    } else if (uri) {
      deleteDocument(uri);
    }
  }, [address]);

  // Runs before the first paint, which would otherwise show that there is no document.
  useLayoutEffect(() => {
    refetch();
    return () => {
      latestRun.current++;
    };
  }, [refetch]);

  useEffect(
    () => () => {
      if (pdfUri) {
        deleteDocument(pdfUri);
      }
    },
    [pdfUri],
  );

  /** Deletes a file that can't be displayed. Otherwise a retry would show it again. */
  const onUnreadable = useCallback(() => {
    setPdfUri(undefined);
    setHasFailed(true);
  }, []);

  return {pdfUri, isLoading, hasFailed, refetch, onUnreadable};
}
