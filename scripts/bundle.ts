import {join} from 'node:path';
import {exportApp} from './build';

/** Finds errors that would break the app on phones, without needing a phone. */
exportApp(['android', 'ios'], join(__dirname, '..', 'dist', 'native'));
