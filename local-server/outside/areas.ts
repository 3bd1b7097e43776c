import type { Area } from '../world'
import { algolia } from './algolia'
import { cardService } from './cardService'
import { contentService } from './content/contentService'
import { media } from './content/media'
import { contentful } from './contentful'
import { deviceScript } from './deviceScript'
import { exerciseAssistant } from './exerciseAssistant'
import { intercom } from './intercom'
import { mapbox } from './mapbox'
import { phone } from './phone'
import { publicSite } from './publicSite'
import { pushService } from './pushService'
import { signatureService } from './signatureService'
import { storefront } from './storefront/storefront'

/** The services that aren’t the insurer’s. */
export const outsideAreas: Area[] = [
  publicSite,
  cardService,
  signatureService,
  contentful,
  contentService,
  media,
  exerciseAssistant,
  algolia,
  mapbox,
  intercom,
  deviceScript,
  pushService,
  storefront,
  phone,
]
