import { Image } from 'expo-image';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight } from '@/core/tables/windowShare';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { Label } from '@/ui/inputs/Label';
import { LabelAndError } from '@/ui/inputs/LabelAndError';

interface Props extends Omit<TextInputProps, 'style'> {
  value: string;
  /** Above the text; the empty field shows its placeholder instead. */
  label: string;
  /** Also above the empty field, so that it stands level with its neighbour. */
  hasLabel?: boolean;
  /** What is wrong, told under the field. */
  problem?: string;
  /** The text can't be right, whatever is still to come. */
  isWrong?: boolean;
  /** Address of a picture at the right end of the field. */
  logo?: string;
  inputRef?: React.ComponentProps<typeof CustomInput>['inputRef'];
  style?: StyleProp<ViewStyle>;
}

/** A field of the forms that ask what to pay with. */
export function CardFormInput({
  value,
  label,
  hasLabel = value !== '',
  problem,
  isWrong = false,
  logo,
  style,
  ...field
}: Props) {
  const sign = isWrong ? imageRegistry.iconError : logo;
  return (
    <LabelAndError errorMessage={problem} containerStyle={[styles.field, style]}>
      <View style={styles.label}>
        {hasLabel && <Label labelText={label} isMandatory={false} />}
      </View>
      <CustomInput
        active={value !== ''}
        value={value}
        placeholder={label}
        placeholderTextColor={colorPalette.slate}
        accessibilityLabel={label}
        autoCorrect={false}
        // Who has to correct the text goes on typing.
        blurOnSubmit={false}
        {...field}
        style={[styles.text, sign !== undefined && styles.besideSign, isWrong && styles.wrong]}
      />
      {sign !== undefined && <Image source={sign} style={styles.sign} contentFit="contain" />}
    </LabelAndError>
  );
}

const LABEL_HEIGHT = fontRatio(20);
const FIELD_HEIGHT = percentOfHeight(6);
const SIGN = fontRatio(26);

const styles = StyleSheet.create({
  field: { marginTop: fontRatio(6) },
  // Keeps its place while the field is empty, so that nothing moves under the first letter.
  label: { height: LABEL_HEIGHT, justifyContent: 'flex-end' },
  text: { height: FIELD_HEIGHT },
  besideSign: { paddingRight: SIGN + fontRatio(16) },
  wrong: { color: colorPalette.meatRed },
  sign: {
    position: 'absolute',
    top: LABEL_HEIGHT + (FIELD_HEIGHT - SIGN) / 2,
    right: fontRatio(10),
    width: SIGN,
    height: SIGN,
  },
});
