import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';

/** Stands where a page is still being built: friendly, and never a dead end. */
export function ComingSoon() {
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <Text style={styles.title}>Coming soon</Text>
      <Text style={styles.text}>We are still cooking this page.</Text>
      {navigation.canGoBack() && (
        <Pressable accessibilityRole="button" style={styles.back} onPress={navigation.goBack}>
          <Text style={styles.backText}>Go back</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.white,
  },
  title: { fontSize: 22, fontWeight: '700', color: colorPalette.black },
  text: { marginTop: 6, fontSize: 14, color: colorPalette.silver },
  back: { marginTop: 20, minHeight: 44, justifyContent: 'center', paddingHorizontal: 20 },
  backText: { color: colorPalette.eggPlant, fontWeight: '600', fontSize: 15 },
});
