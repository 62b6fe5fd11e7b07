/*
 * Lists the cart lines of one dish, each with its options and a stepper of its own. The lines come
 * in from the owner and presses go back out with the line they belong to, so the counts change
 * only when new lines are passed in. Closing after the last removal is the owner's task as well.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { PopupCard } from '@/ui/popups/PopupCard';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

import type { CartLine } from '../cartTypes';
import { isAutoAdded, lineMark, useIsUnderWay } from '../dishCounts';
import { itemAttributeImage } from '../menuItems';
import { FilledStepper } from '../steppers/FilledStepper';
import { MarkedName } from './MarkedName';
import { optionNames } from './optionNames';

interface Props {
  isShowModal: boolean;
  onRequestClose: () => void;
  /**
   * May include automatically added lines; they are filtered out before drawing, so nobody can
   * step them here.
   */
  arrData: readonly CartLine[];
  clickMinus: (line: CartLine) => void;
  clickPlus: (line: CartLine) => void;
}

/** The lines of a dish that is in the cart with different options, each to be changed by itself. */
export const EditCustomization = ({
  isShowModal,
  onRequestClose,
  arrData,
  clickMinus,
  clickPlus,
}: Props) => (
  <SlidingSheet isVisible={isShowModal} onDismiss={onRequestClose}>
    <PopupCard heading={strings.lblEditCustomization} onClose={onRequestClose}>
      {arrData
        .filter((line) => !isAutoAdded(line))
        .map((line) => (
          <RenderRow
            key={line.id}
            line={line}
            onMinus={() => clickMinus(line)}
            onPlus={() => clickPlus(line)}
          />
        ))}
    </PopupCard>
  </SlidingSheet>
);

/**
 * A component rather than part of the map above, since it calls a hook and the number of lines can
 * change between drawings.
 */
function RenderRow({
  line,
  onMinus,
  onPlus,
}: {
  line: CartLine;
  onMinus: () => void;
  onPlus: () => void;
}) {
  // Looked up by the line's id, so a change under way on one line leaves the steppers of its
  // neighbours usable.
  const isBusy = useIsUnderWay(lineMark(line.id));
  const names = optionNames(line);
  // The stepper's name includes the options, as rows of one dish would otherwise sound alike.
  // Trimming matters for a line without options, where "Dosa " becomes "Dosa".
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <MarkedName mark={itemAttributeImage(line)} name={line.name} style={textStyles.label} />
        {names.length > 0 && <Text style={textStyles.detail}>{names.join(', ')}</Text>}
      </View>
      <FilledStepper
        name={`${line.name} ${names.join(', ')}`.trim()}
        count={line.quantity}
        isBusy={isBusy}
        height={percentOfHeight(3.6)}
        onMinus={onMinus}
        onPlus={onPlus}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    paddingTop: fontRatio(14),
  },
  texts: { flex: 1, gap: fontRatio(2) },
});
