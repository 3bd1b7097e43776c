import { walkActivation } from './activation/feature'
import { walkBadges } from './badges/feature'
import { walkBrisk } from './brisk/feature'
import { walkChallenge } from './challenge/feature'
import { walkExchange } from './exchange/feature'
import { walkTexts } from './feature'
import { walkHomeCards } from './home-cards/feature'
import { walkJoining } from './joining/feature'
import { walkLeague } from './league/feature'
import { walkPlayer } from './player/feature'
import { walkRewards } from './rewards/feature'
import { walkSteps } from './steps/feature'
import { walkToday } from './today/feature'

/** All that a country with the walking challenge mounts. */
export const walkFeatures = [
  walkTexts,
  walkHomeCards,
  walkSteps,
  walkToday,
  walkJoining,
  walkActivation,
  walkBrisk,
  walkPlayer,
  walkRewards,
  walkLeague,
  walkChallenge,
  walkExchange,
  walkBadges,
] as const
