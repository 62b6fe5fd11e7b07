import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import type { WebPageComponent } from './types';
import { openAddress } from '../links/openAddress';
import { isSafeAddress } from '../links/safeAddress';

/** With a narrower list the package hands every other link to whatever app claims it. */
const ASK_FOR_ALL = ['*'];

/** Links lead to other web pages, to a mail or to a call, and into no other app. */
function mayLoad({ url }: { url: string }): boolean {
  if (isSafeAddress(url) || url.startsWith('about:')) return true;
  void openAddress(url, ['mail', 'phone']);
  return false;
}

export const WebPage: WebPageComponent = ({ address }) => (
  <WebView
    source={{ uri: address }}
    originWhitelist={ASK_FOR_ALL}
    onShouldStartLoadWithRequest={mayLoad}
    startInLoadingState
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
