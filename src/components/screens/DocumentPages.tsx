import {StyleSheet, View} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {EmptyState} from '#/components/messages/EmptyState';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {LoadingView} from '#/components/messages/LoadingView';
import {showErrorToast} from '#/core/toasts';
import {translate} from '#/localisation/i18n';
import {openPdf} from '#/platform/openPdf';
import {PdfPages} from '#/platform/PdfPages';
import {DocumentIllustration} from '#/svg/illustrations/DocumentIllustration';

type DocumentPagesProps = {
  title: string;
  /** The address of the downloaded document, as returned by `usePdfStorage`. */
  pdfUri?: string;
  /** Called if the document can't be displayed. */
  onUnreadable: () => void;
  isLoading: boolean;
  errorMessage?: string;
  onRetry?: () => void;
};

/** A full screen that shows a document, or an error if the document could not be loaded. */
export function DocumentPages({
  title,
  pdfUri,
  onUnreadable,
  isLoading,
  errorMessage,
  onRetry,
}: DocumentPagesProps) {
  if (pdfUri) {
    return (
      <>
        {openPdf && (
          <TextButton
            onPress={() =>
              openPdf?.(pdfUri).catch(() =>
                showErrorToast({title: translate('document_no_reader')}),
              )
            }
            text={translate('document_open_elsewhere')}
          />
        )}
        <PdfPages
          onError={onUnreadable}
          renderDownload={download => (
            <View style={styles.centered}>
              <EmptyState
                actionText={translate('document_download')}
                drawing={<DocumentIllustration height={128} width={160} />}
                onAction={download}
                title={translate('document_ready')}
              />
            </View>
          )}
          title={title}
          uri={pdfUri}
        />
      </>
    );
  }
  return isLoading ? (
    <LoadingView />
  ) : (
    <ErrorScreen
      canRetry={onRetry !== undefined}
      errorMessage={errorMessage || translate('generic_error')}
      onRetry={onRetry}
    />
  );
}

const styles = StyleSheet.create({centered: {flex: 1, justifyContent: 'center'}});
