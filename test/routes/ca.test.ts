import CaApp from '@/ca-mobile/CaApp'
import { samples as onboarding } from '@/ca-mobile/onboarding/samples'
import { samples as signUp } from '@/ca-mobile/sign-up/samples'
import type { CaRoutes } from '@/ca-mobile/typed'
import { drawEveryRoute } from './drawEveryRoute'
import type { Samples } from './samples'

drawEveryRoute(CaApp, 601, { ...signUp, ...onboarding } satisfies Samples<CaRoutes>)
