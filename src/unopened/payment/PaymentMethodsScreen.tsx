/** Nothing opens this page. It shows how saved methods of payment will look, and keeps nothing. */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { Page } from '@/ui/frame/Page';

import { Header } from '../Header';
import { BankItem } from './BankItem';
import { samples, type PaymentMethodItem } from './paymentMethods';
import { RemoveMethodSheet } from './RemoveMethodSheet';

/**
 * Each row is type, title and label of the add button, in the order the page shows them. The type
 * also keys samples and picks the sheet's wording; as const keeps it a literal, where a plain
 * string could not be used for either.
 */
const sections = [
  ['card', strings.lblCards, strings.lblAddCreditDebitAtm],
  ['upi', strings.lblUPI, strings.lblAddRegisteredUPI],
  ['netbanking', strings.lblNetbanking, strings.lblAddAnotherAccount],
] as const;

export default function PaymentMethodsScreen({ navigation }: ScreenProps<'PaymentMethods'>) {
  // One value serves the three sheets: it holds the type being removed, not the item, and null
  // when none is open. Setting 'upi' makes only the second sheet visible, and two can't show at
  // once.
  const [removing, setRemoving] = useState<PaymentMethodItem['type'] | null>(null);
  // Item ids repeat between types, but a key need only be unique among siblings, and each section
  // has its own list. The edit action opens the card page without params, whichever item it came
  // from. The sheets are mapped outside the ScrollView so that they don't become part of its
  // scrolling content.
  return (
    <Page>
      <ScrollView contentContainerStyle={styles.content}>
        <Header title={strings.lblPaymentMethod} onClickBack={navigation.goBack} />
        {sections.map(([type, title, addLabel]) => (
          <View key={type} style={styles.section}>
            <Text accessibilityRole="header" style={textStyles.heading}>
              {title}
            </Text>
            <View style={styles.cards}>
              {samples[type].map((item) => (
                <BankItem
                  key={item.id}
                  item={item}
                  removeItem={setRemoving}
                  editItem={() => navigation.navigate('PaymentCard')}
                />
              ))}
            </View>
            <Press style={styles.add}>
              <Image source={imageRegistry.plusWhite} contentFit="contain" style={styles.plus} />
              <Text style={styles.addText}>{addLabel}</Text>
            </Press>
          </View>
        ))}
      </ScrollView>
      {sections.map(([type]) => (
        <RemoveMethodSheet
          key={type}
          type={type}
          isVisible={removing === type}
          onClose={() => setRemoving(null)}
        />
      ))}
    </Page>
  );
}

/**
 * The add button's 44 and 22 are not scaled, because the radius is half the minimum height and so
 * gives fully round ends. In addText the spread comes first, so the size and colour after it win
 * over those of the label style.
 */
const styles = StyleSheet.create({
  content: { gap: fontRatio(20), padding: percentOfWidth(5) },
  section: { gap: fontRatio(12) },
  cards: {
    paddingHorizontal: fontRatio(14),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.16)',
  },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: fontRatio(8),
    minHeight: 44,
    paddingHorizontal: fontRatio(18),
    borderRadius: 22,
    backgroundColor: colorPalette.black,
  },
  plus: { width: fontRatio(12), height: fontRatio(12) },
  addText: { ...textStyles.label, fontSize: fontRatio(12), color: colorPalette.white },
});
