import Pdf from 'react-native-pdf';
import type {PdfPagesProps} from './PdfPages';

/** Makes pages as wide as the screen. By default, a whole page would fit on it, in tiny letters. */
const FIT_WIDTH = 0;

export const PdfPages = ({onError, uri}: PdfPagesProps) => (
  <Pdf
    fitPolicy={FIT_WIDTH}
    maxScale={5}
    onError={onError}
    source={{uri}}
    spacing={16}
    style={{flex: 1}}
  />
);
