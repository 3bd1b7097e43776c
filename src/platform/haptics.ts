import {
  impactAsync,
  ImpactFeedbackStyle,
  notificationAsync,
  NotificationFeedbackType,
  selectionAsync,
} from 'expo-haptics'

const feedbacks = {
  selection: () => selectionAsync(),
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
