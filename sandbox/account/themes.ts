/*
 * Lists the colour themes that users can choose for the app, each with a gradient and the launcher
 * icon that goes with it. The identifiers are written out rather than generated, so a theme keeps
 * its `uuid` when the sandbox restarts. The default theme's icon has a different name on each
 * platform, which is why it doesn't use `iconNamed`.
 */
import type {AppTheme} from '../../src/theme/theme';

/**
 * The gradient runs from corner (0, 0) to corner (1, 1). Spreading this into a theme copies only
 * the references, so all themes share the same two position objects, and changing one in place
 * would change every theme.
 */
const DIAGONAL = {startPosition: {x: 0, y: 0}, endPosition: {x: 1, y: 1}};

/** Returns the name of a launcher icon that is called the same on iOS and Android. */
const iconNamed = (name: string) => ({ios: name, android: name});

/** The app's themes. The first one is the default. */
export const themes: AppTheme[] = [
  {
    uuid: '5f0c7a52-7d0e-4a7e-9d53-0f6c1b1f5a10',
    name: 'AZUL',
    title: 'Azul Tavu',
    colors: {start: '#067BF2', end: '#0447A3'},
    ...DIAGONAL,
    iconNames: {ios: 'TavuLauncher', android: 'tavu'},
  },
  {
    uuid: '0c1d9d6e-3b5f-4a53-8f0e-6a2f7be1c411',
    name: 'NOCHE',
    title: 'Noche',
    colors: {start: '#35406B', end: '#0E1428'},
    ...DIAGONAL,
    iconNames: iconNamed('TavuLauncherAlt'),
  },
  {
    uuid: 'b7a4f1c8-52d7-4c39-9a1b-4e9d03c5a612',
    name: 'LAGUNA',
    title: 'Laguna',
    colors: {start: '#0B8085', end: '#07505F'},
    ...DIAGONAL,
    iconNames: iconNamed('TavuLauncherLagoon'),
  },
  {
    uuid: '3e82c0d5-9f64-4b1e-b6d7-1c5a8f20e713',
    name: 'TORONJA',
    title: 'Toronja',
    colors: {start: '#D43A50', end: '#97193C'},
    ...DIAGONAL,
    iconNames: iconNamed('TavuLauncherGrapefruit'),
  },
  {
    uuid: '9a6b7e14-08cf-4d92-a35c-7f41d2b9e814',
    name: 'DURAZNO',
    title: 'Durazno',
    colors: {start: '#C2562A', end: '#A33A4E'},
    ...DIAGONAL,
    iconNames: iconNamed('TavuLauncherPeach'),
  },
  {
    uuid: 'd15f3a90-6ce2-47b8-8e04-b92c6f7d1a15',
    name: 'VIOLETA',
    title: 'Violeta',
    colors: {start: '#7A52E0', end: '#45249E'},
    ...DIAGONAL,
    iconNames: iconNamed('TavuLauncherViolet'),
  },
];
