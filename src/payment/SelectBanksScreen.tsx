/*
 * Lets a person choose a bank in one of two ways: a tap on a popular bank stores it and leaves at
 * once, while a tap on a row of the searchable list stores it and waits for the continue button.
 * Both go through one dispatch that writes the bank's code to the payment slice. Search text is
 * held twice, as typed and as the query that filters the list, and the query follows the typing
 * with a delay.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setSelectedPaymentMethod } from '@/core/store/paymentSlice';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { useDebounce } from '@/core/util/debounce';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { PageAboveKeyboard } from '@/ui/inputs/PageAboveKeyboard';
import { PageFooter } from '@/ui/inputs/PageFooter';
import { SearchBar } from '@/ui/search/SearchBar';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { BankRow } from './banks/BankRow';
import { PopularBanks } from './banks/PopularBanks';
import { PaymentFooter } from './PaymentFooter';

const SEARCH_AFTER_MS = 500;

/** Which bank to pay with. A pick counts at once; the payment page shows it. */
export default function SelectBanks({ navigation }: ScreenProps<'SelectBanks'>) {
  const dispatch = useAppDispatch();
  const offered = useAppSelector(
    ({ paymentReducer }) => paymentReducer.availablePaymentMethods?.netbanking,
  );
  // Drives the search bar without delay; the list waits for the query instead, so that it isn't
  // filtered anew at each keystroke.
  const [typed, setTyped] = useState('');
  const [query, setQuery] = useState('');
  // Starts empty on each visit, even when the store already holds a bank: no row is marked and the
  // continue button stays disabled until a row is tapped.
  const [picked, setPicked] = useState('');
  const searchSoon = useDebounce(setQuery, SEARCH_AFTER_MS);

  const pick = (bank: string) => dispatch(setSelectedPaymentMethod({ bank, method: 'netbanking' }));
  const search = (text: string) => {
    setTyped(text);
    searchSoon(text);
    // A cleared search shows the full list right away instead of after 500 ms. The debounced call
    // above gets the empty text too, so that a text typed just before doesn't come in late and
    // filter the list again.
    if (text === '') setQuery(text);
  };
  const goOn = () => {
    // A second tap while the page is already leaving finds it without focus, and so neither goes
    // back two pages nor reports the click twice.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    void combinedEvents('button_clicked', {
      Button_source: 'Select Bank Screen',
      Button_title: strings.btnContinue,
    });
  };

  // Without netbanking methods in the store the list is empty. An empty query keeps all banks,
  // since any string includes ''; "hdf" keeps a name such as "HDFC Bank", whatever the case.
  const banks = Object.entries(offered ?? {})
    .map(([code, name]) => ({ code, name: String(name) }))
    .filter(({ name }) => name.toLowerCase().includes(query.toLowerCase()));
  // The sticky index 1 counts the direct children of the ScrollView and means the search bar; a
  // child added before it would shift the index.
  return (
    <PageAboveKeyboard>
      <NewCommonHeader title="Select Bank" backButton={() => navigation.goBack()} />
      <DashBorder />
      <ScrollView
        stickyHeaderIndices={[1]}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <View>
          <Text accessibilityRole="header" style={styles.title}>
            {strings.lblPopularBank}
          </Text>
          <PopularBanks
            onPick={(bank) => {
              pick(bank);
              navigation.goBack();
            }}
          />
          <Text accessibilityRole="header" style={styles.title}>
            {strings.lblAllBanks}
          </Text>
        </View>
        <View style={styles.search}>
          <SearchBar
            renderSearch
            renderClear
            isFocused={false}
            value={typed}
            placeholderText={strings.lblSearchBankName}
            onChangeText={search}
          />
        </View>
        <View accessibilityRole="radiogroup">
          {banks.map(({ code, name }) => (
            <BankRow
              key={code}
              name={name}
              isPicked={code === picked}
              onPress={() => {
                // Marks the row and enables the button, while the next call writes to the store.
                // The choice therefore stands even if the person leaves by the header's back
                // button.
                setPicked(code);
                pick(code);
              }}
            />
          ))}
        </View>
      </ScrollView>
      <PageFooter>
        <PaymentFooter label={strings.btnContinue} disabled={picked === ''} onPress={goOn} />
      </PageFooter>
    </PageAboveKeyboard>
  );
}

/**
 * The search bar needs its own background, because rows scroll beneath it once it sticks.
 */
const styles = StyleSheet.create({
  title: {
    ...textStyles.heading,
    paddingTop: fontRatio(16),
    paddingBottom: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
  },
  search: {
    paddingVertical: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.pureWhite,
  },
});
