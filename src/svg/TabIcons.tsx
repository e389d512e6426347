/*
 * Draws the tab bar icons on a shared 24 by 24 canvas. The exported icons hand their props to
 * TabIcon, which passes them on to the Svg, so the caller's stroke and fill reach the shapes by
 * inheritance. A shape with its own fill keeps it whatever the caller passes.
 */
import Svg, {Circle, Path, Rect, type SvgProps} from 'react-native-svg';
import {customColors} from '#/theme/theme';

function TabIcon(props: SvgProps) {
  // The spread comes last so that the caller's values win over these defaults; it also carries the
  // children. No stroke colour is set here, so the lines need one from the caller.
  return (
    <Svg
      aria-hidden
      viewBox="0 0 24 24"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...props}
    />
  );
}

/**
 * The walls and roof stay hollow, while the door takes the fill from the props.
 */
export function HomeTabIcon(props: SvgProps) {
  return (
    <TabIcon {...props}>
      <Path
        d="M3.25 11.25l7.45-7a1.9 1.9 0 0 1 2.6 0l7.45 7M5.25 9.500v8.500a2.5 2.5 0 0 0 2.5 2.500h8.500a2.5 2.5 0 0 0 2.5-2.500V9.5"
        fill="none"
      />
      <Path d="M9.75 20.500V16a2.25 2.25 0 0 1 4.5 0v4.500z" />
    </TabIcon>
  );
}

/**
 * The awning is painted last, over the tops of the walls.
 */
export function StoreTabIcon(props: SvgProps) {
  return (
    <TabIcon {...props}>
      <Path
        d="M5 11.750v6.750a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-6.750M9.75 20.500v-4a2.25 2.25 0 0 1 4.5 0v4"
        fill="none"
      />
      <Path
        d="M5.5 3.750h13a1 1 0 0 1 .93.63L21 8.500a3 3 0 0 1-6 .5 3 3 0 0 1-6 0 3 3 0 0 1-6-.500l1.57-4.120a1 1 0 0 1 .93-.63z"
        fill={customColors.tavuLightBlue}
      />
    </TabIcon>
  );
}

/**
 * The stripe runs from 2.75 to 21.25, the same width as the card.
 */
export function CardTabIcon(props: SvgProps) {
  return (
    <TabIcon {...props}>
      <Rect x="2.75" y="5" width="18.5" height="14" rx="3" fill={customColors.white} />
      <Path d="M2.75 9h18.500v3H2.750z" fill={customColors.tavuLightBlue} />
      <Path d="M6.25 15.500h3.5" />
    </TabIcon>
  );
}

/**
 * The coin stays hollow; the crescent behind its right edge takes the inherited fill.
 */
export function PaymentsTabIcon(props: SvgProps) {
  return (
    <TabIcon {...props}>
      <Circle cx="9.75" cy="12" r="7.25" fill="none" />
      <Path
        d="M11.9 10c-.35-.7-1.1-1.1-2.1-1.1-1.25 0-2.1.6-2.1 1.5 0 2.2 4.3 1 4.3 3.2 0 .95-.9 1.55-2.2 1.55-1 0-1.8-.4-2.15-1.150M9.75 7.500v1.400M9.75 15.150v1.35"
        fill="none"
      />
      <Path d="M16.5 5.250a7.25 7.25 0 0 1 0 13.5 10 10 0 0 0 0-13.500z" />
    </TabIcon>
  );
}

/**
 * Here the head takes the inherited fill and the shoulders stay hollow.
 */
export function AccountTabIcon(props: SvgProps) {
  return (
    <TabIcon {...props}>
      <Circle cx="12" cy="8" r="4.25" />
      <Path d="M4.25 20.500c.6-3.75 3.7-5.5 7.75-5.500s7.15 1.75 7.75 5.500z" fill="none" />
    </TabIcon>
  );
}
