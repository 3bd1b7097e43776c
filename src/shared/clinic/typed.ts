import { textHook, type Translate } from '@/foundation/texts'
import type { RoutesOf, ScreenProps, TextsOf } from '@/shared/common-mobile/app/feature'
import type { healthConsent } from './consent/feature'
import type { chatFeatures } from './chat/features'
import type { clinicFeatures } from './features'
import type { HostRoutes } from './routes'

type All = [...typeof clinicFeatures, ...typeof chatFeatures, typeof healthConsent]

export type ClinicRoutes = RoutesOf<All> & HostRoutes
export type ClinicScreen<Name extends keyof ClinicRoutes & string> = ScreenProps<ClinicRoutes, Name>

export type ClinicTextKey = TextsOf<All>
/** For a rule that takes `t`. */
export type ClinicT = Translate<ClinicTextKey>
export const useT = textHook<ClinicTextKey>()
