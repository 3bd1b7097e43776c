import EsApp from '@/es-mobile/EsApp'
import { drawEveryRoute } from './drawEveryRoute'
import { esSamples } from './esSamples'

drawEveryRoute(EsApp, 6101, esSamples)
