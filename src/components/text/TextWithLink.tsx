import {Text} from 'react-native';
import {customColors, fonts} from '#/theme/theme';
import {LinkText} from './LinkText';

type TextWithLinkProps = {
  firstText: string;
  innerText: string;
  lastText: string;
  /** The address that a press on `innerText` opens. */
  linkUrl: string;
  fontSize?: number;
};

export function TextWithLink({
  firstText,
  // biome-ignore lint/performance/useDomNodeTextContent: a property of ours
  innerText,
  lastText,
  linkUrl,
  fontSize,
}: TextWithLinkProps) {
  return (
    <Text style={[fonts.regular, {fontSize, color: customColors.secondaryText}]}>
      {firstText}
      <LinkText address={linkUrl}>{innerText}</LinkText>
      {lastText}
    </Text>
  );
}
