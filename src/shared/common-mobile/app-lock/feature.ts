/*
 * Ties the routes for setting up a code to screens and texts that are imported on demand. The
 * route map fixes each route's parameters, the keys of the English file type the texts, and
 * `appLock` joins them into one feature.
 */
import { loadTexts, type TextLoaders } from '@/foundation/texts'
import type { Feature } from '../app/feature'

export interface AppLockRoutes {
  ActivatePinCode: undefined
  PinCodeCreate: { isEditing: boolean }
  PinCodeConfirmation: { isEditing: boolean }
  PinCodeCreateSuccessModal: undefined
}

export type AppLockTextKey = keyof typeof import('./texts/en.json')

const texts: TextLoaders = {
  fr: () => import('./texts/fr.json'),
  en: () => import('./texts/en.json'),
  nl: () => import('./texts/nl.json'),
}

export const appLock: Feature<AppLockRoutes, AppLockTextKey> = {
  routes: {
    ActivatePinCode: () => import('./set-up/ActivatePinCodeScreen'),
    PinCodeCreate: () => import('./set-up/PinCodeCreateScreen'),
    PinCodeConfirmation: () => import('./set-up/PinCodeConfirmScreen'),
    PinCodeCreateSuccessModal: { load: () => import('./set-up/PinCodeCreateSuccessScreen'), as: 'sheet' },
  },
  texts,
}

/** These two lie above the navigation and are no routes, so they ask for their texts themselves. */
export async function loadLockScreens() {
  // The third result is dropped, but waiting for it keeps the screens from being handed out before
  // their texts. One failed import rejects the whole call.
  const [lock, forgot] = await Promise.all([
    import('./PinCodeLockScreen'),
    import('./ForgotPinCodeScreen'),
    loadTexts([texts]),
  ])
  return { PinCodeLockScreen: lock.default, ForgotPinCodeScreen: forgot.default }
}
