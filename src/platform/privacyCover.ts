import { requireNativeModule } from 'expo'

/** Shields the app while it is away: the system takes its picture before any script could act. */
export interface PrivacyCover {
  setEnabled(enabled: boolean): void
  /**
   * `appClosedByUser` is sent for the background only: a biometric prompt or a call's banner isn't leaving.
   * `activityOpened` tells on Android what lies on top now, which may be another kit's page above the lock. Both are
   * sent only while enabled.
   */
  addListener(
    event: 'appClosedByUser' | 'activityOpened',
    listener: (activity?: { name: string }) => void,
  ): { remove(): void }
  /** After a departure the cover stays until this is called and the app is back. */
  hide(): void
  /** iOS gives each alert a window of its own, which would lie above the lock. Elsewhere this does nothing. */
  setAlertsHidden(hidden: boolean): void
}

// Our own module: see modules/privacy-cover.
export const privacyCover = requireNativeModule<PrivacyCover>('PrivacyCover')
