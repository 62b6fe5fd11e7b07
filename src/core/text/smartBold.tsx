import type { ReactNode } from 'react';
import { Text, type ColorValue, type StyleProp, type TextStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';

import { openExternalURL } from '../util/openExternalURL';
import type { MarkedText, PressedName } from './mentions';
import { textRuns, type TextRun } from './textRuns';

interface Look {
  fontSize?: number;
  font?: string;
}

interface SmartBoldOptions extends Look {
  /** For a comment that carries its post: take the mentions from there. */
  nested?: boolean;
  /** Without it, names can't be pressed. */
  onBoldPress?: (name: PressedName) => void;
}

interface CustomColors extends Look {
  boldColor?: ColorValue;
  textColor?: ColorValue;
}

function drawRuns(
  record: MarkedText,
  nested: boolean,
  styles: Record<TextRun['kind'], StyleProp<TextStyle>>,
  onBoldPress?: (name: PressedName) => void,
): ReactNode {
  const presses = {
    plain: undefined,
    bold: onBoldPress,
    link: ({ text }: PressedName) => openExternalURL(text),
  };
  return textRuns(record.body ?? '', record, nested).map((run, index) => {
    const press = presses[run.kind];
    return (
      <Text
        key={index}
        style={styles[run.kind]}
        accessibilityRole={press && 'link'}
        onPress={press && (() => press(run))}
      >
        {run.text}
      </Text>
    );
  });
}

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
  }: SmartBoldOptions = {},
): ReactNode {
  const plain = {
    fontSize,
    fontFamily: font,
    color: colorPalette.black,
    lineHeight: fontRatio(20),
  };
  const bold = { ...plain, color: colorPalette.eggPlant };
  const link = { color: colorPalette.eggPlant, fontFamily: fontFamilies.secondarySemiBold };
  return drawRuns(record, nested, { plain, bold, link: [plain, link] }, onBoldPress);
}

/**
 * The text of a post or comment on a background of another colour. Names can't be pressed there, and links
 * look like them.
 */
export function getSmartBoldWithCustomColors(
  record: MarkedText,
  {
    boldColor = colorPalette.eggPlant,
    textColor = colorPalette.white,
    fontSize = fontRatio(14),
    font = fontFamilies.secondaryPoppinsRegular,
  }: CustomColors = {},
): ReactNode {
  return drawRuns(record, false, {
    plain: { fontSize, fontFamily: font, color: textColor },
    bold: { fontSize, fontFamily: font, color: boldColor },
    link: { fontSize, fontFamily: fontFamilies.secondarySemiBold, color: boldColor },
  });
}
