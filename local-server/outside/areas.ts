import type { Area } from '../world'
import { algolia } from './algolia'
import { contentful } from './contentful'
import { intercom } from './intercom'
import { publicSite } from './publicSite'
import { pushService } from './pushService'

/** The services that aren’t the insurer’s. */
export const outsideAreas: Area[] = [publicSite, contentful, algolia, intercom, pushService]
