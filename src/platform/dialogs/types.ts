export interface DialogButton {
  text: string;
  /** "cancel" stands apart and answers the Escape key; "destructive" is drawn as a warning. */
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

interface Dialog {
  title: string;
  message?: string;
  /** Left out: a single "OK". */
  buttons?: DialogButton[];
  /** Whether a touch outside, or Android's back, closes it without an answer. */
  cancelable?: boolean;
}

export type ShowDialog = (dialog: Dialog) => void;
