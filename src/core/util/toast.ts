import type { ReactNode } from 'react';
import { Platform, type ColorValue } from 'react-native';

import { AlertType, type AlertKind } from '@/core/tables/enums';

import { createChannel } from './channel';

export interface ToastOptions {
  /** Decides colour and icon. */
  type: AlertKind;
  title?: string | null;
  /** Shown in place of the title when both are given. */
  message?: string | null;
  visibilityTime?: number;
  showCustomButton?: boolean;
  buttonTitle?: string;
  /** Whether the toast has an icon that closes it. */
  isDismissable?: boolean;
  buttonPressed?: () => void;
  /** Whatever else goes wrong while it shows has the same reason, and is no news. */
  explainsErrors?: boolean;
  /** Distance from the top of the screen, where the usual place would hide what the toast is about. */
  topOffset?: number;
  /** Takes the place of the type's colours and icon. */
  customInfo?: { bgColor?: ColorValue; textColor?: ColorValue; iconComponent?: ReactNode };
}

export type Toast = Required<Omit<ToastOptions, 'explainsErrors'>>;

/** What the app's toast host listens to. Each toast takes the place of the one before it. */
export const toasts = createChannel<Toast>();

/** Closes a message about what went wrong. */
export const errorsDone = createChannel<void>();

/** The person tries again: what went wrong before is no news any more. */
export const forgetError = (): void => errorsDone.send();

let isExplainedUntil = 0;

export function showToastMessage({
  type,
  title = '',
  message = '',
  visibilityTime = 3000,
  showCustomButton = false,
  buttonTitle = 'Ok',
  isDismissable = false,
  explainsErrors = false,
  buttonPressed = () => {},
  customInfo = {},
  topOffset = Platform.OS === 'ios' ? 64 : 34,
}: ToastOptions): void {
  const now = Date.now();
  if (type === AlertType.Error && now < isExplainedUntil) return;
  isExplainedUntil = explainsErrors ? now + visibilityTime : 0;
  toasts.send({
    type,
    title,
    message,
    visibilityTime,
    showCustomButton,
    buttonTitle,
    isDismissable,
    buttonPressed,
    customInfo,
    topOffset,
  });
}
