/*
 * Binds the general text and screen types to this feature, so a wrong text key or route name fails
 * to compile.
 */
import { textHook, type Translate } from '@/foundation/texts'
import type { ScreenProps } from '../app/feature'
import type { AppLockRoutes, AppLockTextKey } from './feature'

export type AppLockScreen<Name extends keyof AppLockRoutes> = ScreenProps<AppLockRoutes, Name>
export type AppLockT = Translate<AppLockTextKey>
export const useT = textHook<AppLockTextKey>()
