import { Pressable, StyleSheet, Text, View } from 'react-native';

import { openAddress } from '../links/openAddress';
import type { WebPageComponent } from './types';

/** The page may run scripts, but not lead the app's own page elsewhere. */
const ALLOWED = 'allow-scripts allow-same-origin allow-forms allow-popups';

/**
 * A site may refuse to stand inside another page, and nothing tells when it does: so there is
 * always a way to open it for itself.
 */
export const WebPage: WebPageComponent = ({ address }) => (
  <View style={styles.page}>
    <iframe src={address} title="Web page" sandbox={ALLOWED} style={frame} />
    <Pressable
      accessibilityRole="link"
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      onPress={() => void openAddress(address)}
    >
      <Text style={styles.text}>Page not showing? Open it in a new tab</Text>
    </Pressable>
  </View>
);

const frame = { flex: 1, width: '100%', border: 0 } as const;

const styles = StyleSheet.create({
  page: { flex: 1 },
  link: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { fontFamily: 'Poppins-Medium', fontSize: 12, color: '#7520A1' },
});
