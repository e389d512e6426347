/**
 * Returns `count` colours in even steps from `end` (excluded) to `start` (included). No screen uses them
 * yet, because `TavuLinearGreadient` draws gradients.
 */
export function generateColorGradient(start: string, end: string, count: number): string[] {
  const startChannels = readChannels(start);
  const endChannels = readChannels(end);
  const colors: string[] = [];
  for (let step = 1; step <= count; step += 1) {
    const weight = step / count;
    const channels = startChannels.map(
      (channel, index) => channel * weight + (endChannels[index] ?? 0) * (1 - weight),
    );
    colors.push(writeChannels(channels));
  }
  return colors;
}

/** Returns the red, green and blue parts of a colour such as "#067BF2", each from 0 to 255. */
export function readChannels(color: string): number[] {
  const digits = color.replace(/^#/, '');
  return [0, 2, 4].map(position => Number(`0x${digits.slice(position, position + 2)}`));
}

export function writeChannels(channels: number[]): string {
  const pairs = channels.map(channel => {
    const value = Math.min(Math.max(Math.round(channel), 0), 255) || 0;
    return value.toString(16).padStart(2, '0');
  });
  return `#${pairs.join('')}`;
}

/** Returns the colours of a CSS gradient such as `goldGradient`, from bottom to top. */
export function readGradient(gradient: string): [string, string, ...string[]] {
  const [bottom = 'transparent', top = bottom, ...others] = gradient.match(/rgba?\([^)]*\)/g) ?? [];
  return [bottom, top, ...others];
}
