import {
  AndroidHaptics,
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics'
import { Platform } from 'react-native'

const feedbacks = {
  selection: () => selectionAsync(),
  key: () =>
    Platform.OS === 'android'
      ? performAndroidHapticsAsync(AndroidHaptics.Keyboard_Tap)
      : impactAsync(ImpactFeedbackStyle.Light),
  light: () => impactAsync(ImpactFeedbackStyle.Light),
  medium: () => impactAsync(ImpactFeedbackStyle.Medium),
  heavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  success: () => notificationAsync(NotificationFeedbackType.Success),
  warning: () => notificationAsync(NotificationFeedbackType.Warning),
  error: () => notificationAsync(NotificationFeedbackType.Error),
}
export type Haptic = keyof typeof feedbacks

export interface Haptics {
  play(haptic: Haptic): void
}

export const haptics: Haptics = {
  // A device without a motor refuses, and nobody needs to hear of that.
  play: (haptic) => void feedbacks[haptic]().catch(() => {}),
}
