/** Nothing but `PaymentMethodsScreen` opens this page. It keeps nothing that is typed. */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackButton } from '@/ui/buttons/BackButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Page } from '@/ui/frame/Page';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';
import { LabelAndError } from '@/ui/inputs/LabelAndError';

import { RemoveMethodSheet } from './RemoveMethodSheet';
import { SampleCard } from './SampleCard';

/** A label only stands over what is filled in: an empty field names itself. */
const labelOver = (text: string, value: string) => ({
  labelText: value && text,
  isMandatory: false,
});

/**
 * Each field is controlled: a keystroke goes through its setter, and the new state comes back as
 * the field's value, its active flag and, but for the year, the text of its label. The component
 * holds all of this itself, so the values last only as long as the screen stays mounted.
 */
export default function PaymentCardScreen({ navigation }: ScreenProps<'PaymentCard'>) {
  // All four values stay strings, so an empty field is plainly '' and a leading zero survives. A
  // month kept as a number would turn '05' into 5 and fail the length check below.
  const [number, setNumber] = useState('');
  const [month, setMonth] = useState('');
  const [year, setYear] = useState('');
  const [nickname, setNickname] = useState('');
  // The delete icon sets this to true and the sheet's onClose sets it back. The sheet stays
  // mounted throughout and is told by this flag whether to show.
  const [isRemoving, setIsRemoving] = useState(false);
  // Compares lengths and does no arithmetic: '05' with '2030' passes, '5' or '30' does not. A
  // number made of spaces alone counts as empty, and the nickname is left out because it is
  // optional.
  const isValid = number.trim() !== '' && month.length === 2 && year.length === 4;

  // The maxLength values of 2 and 4 on the month and year inputs have to match the lengths in
  // isValid: with a shorter limit the button could not be enabled by typing. The removal sheet
  // sits beside the keyboard view, not in it, so it takes no part in the form's layout.
  return (
    <Page>
      <KeyboardAvoidingView
        stickyFooter={
          <View style={styles.foot}>
            <PrimaryButton label={strings.lblSaveChange} disabled={!isValid} />
          </View>
        }
      >
        <View style={styles.content}>
          <View style={styles.header}>
            <BackButton color={colorPalette.pureWhite} onPress={navigation.goBack} />
            <IconButton
              label={strings.btnYesRemoveCard}
              icon={imageRegistry.deleteBlack}
              size={fontRatio(22)}
              onPress={() => setIsRemoving(true)}
            />
          </View>
          <SampleCard />
          <LabelAndError labelProps={labelOver('Card Number', number)}>
            <CustomInput
              value={number}
              active={number !== ''}
              placeholder="Card Number"
              keyboardType="numeric"
              onChangeText={setNumber}
            />
          </LabelAndError>
          <LabelAndError labelProps={labelOver('Valid Through', month)}>
            <View style={styles.pair}>
              <CustomInput
                value={month}
                active={month !== ''}
                placeholder="MM"
                keyboardType="numeric"
                maxLength={2}
                onChangeText={setMonth}
                style={styles.half}
              />
              <CustomInput
                value={year}
                active={year !== ''}
                placeholder="YYYY"
                keyboardType="numeric"
                maxLength={4}
                onChangeText={setYear}
                style={styles.half}
              />
            </View>
          </LabelAndError>
          <LabelAndError
            labelProps={labelOver('Card Nickname (For Easy Identification)', nickname)}
          >
            <CustomInput
              value={nickname}
              active={nickname !== ''}
              placeholder="Card Nickname"
              keyboardType="ascii-capable"
              onChangeText={setNickname}
            />
          </LabelAndError>
        </View>
      </KeyboardAvoidingView>
      <RemoveMethodSheet type="card" isVisible={isRemoving} onClose={() => setIsRemoving(false)} />
    </Page>
  );
}

/**
 * The gap between month and year comes off the row first, then flex: 1 splits the rest evenly.
 * minWidth: 0 lets an input shrink below the width of its content instead of pushing its neighbour
 * out.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: percentOfWidth(5) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: fontRatio(16),
  },
  pair: { flexDirection: 'row', gap: percentOfWidth(4) },
  half: { flex: 1, minWidth: 0 },
  foot: { alignItems: 'center', paddingVertical: fontRatio(12) },
});
