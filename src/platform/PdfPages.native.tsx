import Pdf from 'react-native-pdf';
import type {PdfPagesProps} from './PdfPages';

export function PdfPages({uri}: PdfPagesProps) {
  return <Pdf maxScale={5} source={{uri}} spacing={16} style={{flex: 1}} />;
}
