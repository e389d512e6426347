import Pdf from 'react-native-pdf';
import type {PdfPagesProps} from './PdfPages';

export function PdfPages({onError, uri}: PdfPagesProps) {
  return <Pdf maxScale={5} onError={onError} source={{uri}} spacing={16} style={{flex: 1}} />;
}
