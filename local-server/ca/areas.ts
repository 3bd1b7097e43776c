import type { Area } from '../world'
import { caMembers } from './members'
import { caOnboarding } from './onboarding'

/** What the Canadian app is answered. */
export const caAreas: Area[] = [caMembers, caOnboarding]
