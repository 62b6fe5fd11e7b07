/*
 * Shows the payment method that is set for quick payment and, when pressed, calls back so that
 * another can be chosen. One helper turns each kind of method into an icon and a name, and the
 * chip draws both and builds its spoken label from the name.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { networkLogo } from '@/payment/logos';
import { isUpiApp, type QuickMethod } from '@/payment/quick/quickMethod';
import { upiAppName, upiIcon } from '@/payment/upiApps';
import { Press } from '@/ui/buttons/Press';

/**
 * The order of the checks matters: UPI apps are settled first, then whatever isn't a card, so the
 * last lines deal with cards alone.
 */
function faceOf(method: QuickMethod) {
  if (isUpiApp(method)) return { icon: upiIcon(method), name: upiAppName(method) };
  // The type itself is the key into the image table, so a new type needs an image under the same
  // name.
  if (method.type !== 'card') return { icon: imageRegistry[method.type], name: method.upi ?? '' };
  // Card details may be missing; the generic card icon and bare asterisks are shown then.
  const { network, last4 = '' } = method.card ?? {};
  return { icon: networkLogo(network) ?? imageRegistry.addcards, name: `**** ${last4}` };
}

interface Props {
  method: QuickMethod;
  doQuickPayment: () => void;
}

/** Names what PAY will use, and leads to the other ways to pay. */
export function QuickPayChip({ method, doQuickPayment }: Props) {
  const { icon, name } = faceOf(method);
  // Asterisks read badly aloud, so "**** 4242" is spoken as "card ending in 4242". Names without
  // them pass unchanged.
  return (
    <Press
      accessibilityLabel={`${strings.lblPayUsing} ${name.replace('****', 'card ending in')}. Change`}
      hitSlop={8}
      onPress={doQuickPayment}
      style={styles.chip}
    >
      <View style={styles.line}>
        <Text style={textStyles.detail}>{strings.lblPayUsing}</Text>
        <Image source={imageRegistry.toparrow} contentFit="contain" style={styles.arrow} />
      </View>
      <View style={styles.line}>
        <Image source={icon} contentFit="contain" style={styles.icon} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  chip: { flex: 2, justifyContent: 'center', gap: fontRatio(2) },
  line: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(4) },
  arrow: { width: fontRatio(8), height: fontRatio(8) },
  icon: { width: fontRatio(24), height: fontRatio(24) },
  name: { ...textStyles.detail, flex: 1, color: colorPalette.black },
});
