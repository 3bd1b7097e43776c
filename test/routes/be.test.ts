import BeApp from '@/be-mobile/BeApp'
import { beSamples } from './beSamples'
import { drawEveryRoute } from './drawEveryRoute'

drawEveryRoute(BeApp, 2101, beSamples)
