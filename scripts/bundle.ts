import {join} from 'node:path';
import {exportApp} from './build';

/** Bundles the app for phones. This finds errors such as missing imports, without needing a phone. */
exportApp(['android', 'ios'], join(__dirname, '..', 'dist', 'native'));
