import {join} from 'node:path';
import {exportApp} from './build';

/** Finds what breaks the app on phones, without a phone. */
exportApp(['android', 'ios'], join(__dirname, '..', 'dist', 'native'));
