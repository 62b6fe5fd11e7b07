/*
 * Shows one method of payment with its logo and names, and a small menu that "Manage" opens and
 * closes. It changes no payment data itself: a choice closes the menu and passes the type and id
 * to the callback from the parent. Whether the menu is open is held per item, so several can be
 * open at once.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';
import { DashBorder } from '@/ui/widgets/DashBorder';
import { DialogueWithShadow } from '@/ui/widgets/DialogueWithShadow';

import type { PaymentMethodItem } from './paymentMethods';

interface Props {
  item: PaymentMethodItem;
  /**
   * The type goes along with the id, so the parent can tell which kind of method the number
   * belongs to.
   */
  removeItem: (type: PaymentMethodItem['type'], id: number) => void;
  editItem: (type: PaymentMethodItem['type'], id: number) => void;
}

/** A method of payment, with what can be done about it behind "Manage". */
export function BankItem({ item, removeItem, editItem }: Props) {
  const { id, bank, bank_name: name, bank_subname: subname, type } = item;
  const [isOpen, setIsOpen] = useState(false);

  // Builds a press handler: `choose(editItem)` calls nothing yet, and the press later runs
  // `editItem(type, id)`. The menu is closed first, so it doesn't stay open behind whatever the
  // action brings up. `editItem` fits the type of `removeItem` because both take the same
  // arguments.
  const choose = (action: Props['removeItem']) => () => {
    setIsOpen(false);
    action(type, id);
  };

  // Editing is offered for a card only; other types get just the removal. The logo's box is drawn
  // even without a picture, which keeps the names of all items aligned. `!!subname` turns an empty
  // string into false, since React Native doesn't allow a bare string directly inside a `View`.
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <View style={styles.logo}>
          {bank !== undefined && (
            <Image source={bank} contentFit="contain" style={styles.picture} />
          )}
        </View>
        <View style={styles.texts}>
          <Text style={textStyles.label}>{name}</Text>
          {!!subname && <Text style={textStyles.detail}>{subname}</Text>}
        </View>
        <Press aria-expanded={isOpen} hitSlop={14} onPress={() => setIsOpen(!isOpen)}>
          <Text style={textStyles.link}>{strings.lblManage}</Text>
        </Press>
      </View>
      {isOpen && (
        <View style={styles.menu}>
          <DialogueWithShadow withoutShadow shadowProps={{ shadowColor: colorPalette.silver }}>
            {type === 'card' && (
              <>
                <Press style={styles.option} onPress={choose(editItem)}>
                  <Text style={textStyles.body}>{strings.lblEditDetails}</Text>
                </Press>
                <DashBorder />
              </>
            )}
            <Press style={styles.option} onPress={choose(removeItem)}>
              <Text style={textStyles.body}>{strings.btnRemove}</Text>
            </Press>
          </DialogueWithShadow>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: fontRatio(10), paddingVertical: fontRatio(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(12) },
  logo: { width: fontRatio(36), height: fontRatio(24) },
  picture: { flex: 1 },
  texts: { flex: 1 },
  menu: { alignSelf: 'flex-end', minWidth: fontRatio(120) },
  option: { minHeight: 44, justifyContent: 'center', paddingHorizontal: fontRatio(14) },
});
