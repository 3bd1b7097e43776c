import FrApp from '@/fr-mobile/FrApp'
import { drawEveryRoute } from './drawEveryRoute'
import { frSamples } from './frSamples'

drawEveryRoute(FrApp, 101, frSamples, [1, 3])
