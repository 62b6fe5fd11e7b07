/*
 * Hands the dialog to the system's alert, not cancelable unless requested.
 */
import { Alert } from 'react-native';

import type { ShowDialog } from './types';

export const showDialog: ShowDialog = ({ title, message, buttons, cancelable = false }) =>
  Alert.alert(title, message, buttons, { cancelable });
