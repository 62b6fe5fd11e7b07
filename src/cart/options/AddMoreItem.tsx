/*
 * Draws the question that comes up when a dish with options gets one more: the last line with its
 * mark, name and option names, over a button for new options and one for repeating. It keeps no
 * state and changes no cart. Each press goes straight to a callback, and the owner both closes the
 * pop-up and does the work.
 */
import { StyleSheet, Text, View } from 'react-native';

import { usePopupShown } from '@/core/analytics/usePopupShown';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PrimaryButtonOutline } from '@/ui/buttons/PrimaryButtonOutline';
import { PopupCard } from '@/ui/popups/PopupCard';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

import type { CartLine } from '../cartTypes';
import { itemAttributeImage } from '../menuItems';
import { MarkedName } from './MarkedName';
import { optionNames } from './optionNames';

interface Props {
  isShowModal: boolean;
  /**
   * Serves the sheet's dismissal as well as the card's own close button, so both ways out must
   * mean the same: nothing is added.
   */
  onRequestClose: () => void;
  /** The line that would get one more. */
  item: CartLine;
  /**
   * Nothing here closes the pop-up after a press, so the callback has to. DishSheets closes first
   * and then adds the same line again.
   */
  OnRepeatCallBack: () => void;
  /**
   * Leads to another sheet, which the owner must hold back until this one has gone.
   */
  OnAddNewCallback: () => void;
}

/** Asks whether the next one of a dish shall be like the last. */
export function AddMoreItem({
  isShowModal,
  onRequestClose,
  item,
  OnRepeatCallBack,
  OnAddNewCallback,
}: Props) {
  // Stands outside any condition, as hooks must, and so runs even while isShowModal is false.
  // DishSheets mounts this component anew for each question, so a second question doesn't reuse
  // the first one's hook state.
  usePopupShown('Add more items - popup', 'Restaurant Page');

  return (
    <SlidingSheet isVisible={isShowModal} onDismiss={onRequestClose}>
      <PopupCard heading={strings.lblRepeatLastCust} onClose={onRequestClose}>
        <View style={styles.line}>
          <MarkedName
            mark={itemAttributeImage(item)}
            name={item.name}
            style={textStyles.cardTitle}
          />
          {optionNames(item).map((name, place) => (
            <Text key={place} style={textStyles.detail}>
              {name}
            </Text>
          ))}
        </View>
        <View style={styles.buttons}>
          <PrimaryButtonOutline
            label={strings.btnAddNew}
            width={percentOfWidth(40)}
            height={fontRatio(44)}
            onPress={OnAddNewCallback}
          />
          <PrimaryButton
            label={strings.btnRepeat}
            width={percentOfWidth(40)}
            onPress={OnRepeatCallBack}
          />
        </View>
      </PopupCard>
    </SlidingSheet>
  );
}

const styles = StyleSheet.create({
  line: { gap: fontRatio(2), paddingVertical: fontRatio(14) },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
