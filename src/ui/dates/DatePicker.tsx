import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { formatDate } from '@/core/util/dates';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';

import { DateColumn } from './DateColumn';
import { dateOf, dayOf, daysOffered, pastDay, type Day } from './daysOffered';

interface Props {
  heading: string;
  /** Chosen at first; no later day is on offer. */
  latest: Date;
  onPick: (date: Date) => void;
  onClose: () => void;
}

/** Asks for a day that may lie far back, such as a birthday. */
export function DatePicker({ heading, latest, onPick, onClose }: Props) {
  const [last] = useState(() => dayOf(latest));
  // Kept as it was pressed: the year that comes last decides whether there is a 29th of February.
  const [wished, setWished] = useState(last);
  const chosen = pastDay(wished, last);
  const { years, months, days } = daysOffered(chosen, last);
  const choose = (part: Partial<Day>) => setWished({ ...wished, ...part });

  return (
    <BottomPopup hasList heading={heading} onClose={onClose}>
      <View style={styles.columns}>
        <DateColumn
          label="Day"
          values={days}
          chosen={chosen.day}
          onChoose={(day) => choose({ day })}
        />
        <DateColumn
          label="Month"
          values={months}
          chosen={chosen.month}
          nameOf={monthName}
          onChoose={(month) => choose({ month })}
        />
        <DateColumn
          label="Year"
          values={years}
          chosen={chosen.year}
          onChoose={(year) => choose({ year })}
        />
      </View>
      <PopupButton label={strings.btnConfirm} onPress={() => onPick(dateOf(chosen))} />
    </BottomPopup>
  );
}

const monthName = (month: number): string =>
  formatDate({ date: new Date(2000, month - 1), outputFormat: 'MMMM' });

const styles = StyleSheet.create({
  columns: { flexShrink: 1, flexDirection: 'row', gap: fontRatio(8), marginTop: fontRatio(12) },
});
