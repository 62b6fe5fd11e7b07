import type { ReactNode } from 'react';
import { Text, type ColorValue, type StyleProp, type TextStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { openExternalURL } from '@/core/util/externalAddress';

import type { MarkedText } from './mentions';
import { textRuns } from './runs';

interface Look {
  fontSize?: number;
  font?: string;
  /** For a comment that carries its post: take the mentions from there. */
  nested?: boolean;
}

interface SmartBoldOptions extends Look {
  /** Gets the pressed name: a restaurant's, or "#" and a tag's. Without it, names can't be pressed. */
  onBoldPress?: (name: string) => void;
  style?: StyleProp<TextStyle>;
}

interface CustomColors extends Look {
  boldColor?: ColorValue;
  textColor?: ColorValue;
}

function drawRuns(
  record: MarkedText,
  nested: boolean,
  plain: StyleProp<TextStyle>,
  bold: StyleProp<TextStyle>,
  onBoldPress?: (name: string) => void,
): ReactNode {
  return textRuns(record.body ?? '', record, nested).map(({ kind, text }, index) => {
    if (kind === 'plain') {
      return (
        <Text key={index} style={plain}>
          {text}
        </Text>
      );
    }
    const link = kind === 'link';
    const press = link ? openExternalURL : onBoldPress;
    return (
      <Text
        key={index}
        style={link ? [plain, linkStyle] : bold}
        accessibilityRole={press && 'link'}
        onPress={press && (() => press(text))}
      >
        {text}
      </Text>
    );
  });
}

const linkStyle = { color: colorPalette.eggPlant, fontFamily: fontFamilies.secondarySemiBold };

/**
 * The text of a post or comment as pieces for one `<Text>` of the caller, which may clamp it:
 * names of restaurants and tags in purple, and links that open outside the app.
 */
export function getSmartBold(
  record: MarkedText,
  {
    onBoldPress,
    nested = false,
    fontSize = fontRatio(14),
    font = fontFamilies.secondaryPoppinsRegular,
    style,
  }: SmartBoldOptions = {},
): ReactNode {
  const base = { fontSize, fontFamily: font };
  const plain = { ...base, color: colorPalette.black, lineHeight: fontRatio(20) };
  const bold = { ...base, color: colorPalette.eggPlant };
  return drawRuns(record, nested, [plain, style], [bold, style], onBoldPress);
}

/** The same on a background of another colour, with names that can't be pressed. */
export function getSmartBoldWithCustomColors(
  record: MarkedText,
  {
    boldColor = colorPalette.eggPlant,
    textColor = colorPalette.white,
    nested = false,
    fontSize = fontRatio(14),
    font = fontFamilies.secondaryPoppinsRegular,
  }: CustomColors = {},
): ReactNode {
  const base = { fontSize, fontFamily: font };
  return drawRuns(record, nested, { ...base, color: textColor }, { ...base, color: boldColor });
}
