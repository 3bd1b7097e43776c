import { textHook } from '@/foundation/texts'
import type { ScreenProps } from '../app/feature'
import type { CommonTextKey } from '../feature'
import type { LoginRoute, SignInRoutes, SignInTextKey } from './feature'

type Routes = LoginRoute & SignInRoutes

export type SignInScreen<Name extends keyof Routes> = ScreenProps<Routes, Name>
export const useT = textHook<CommonTextKey | SignInTextKey>()
