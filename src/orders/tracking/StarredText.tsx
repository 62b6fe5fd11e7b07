import { Text, type StyleProp, type TextStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';

/** A message of the server, in which stars stand around the words that matter. */
export const StarredText = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) => (
  <Text style={style}>
    {text.split('*').map((piece, index) => (
      <Text key={index} style={index % 2 === 1 && { color: colorPalette.darkBlack }}>
        {piece}
      </Text>
    ))}
  </Text>
);
