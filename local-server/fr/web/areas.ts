import type { Area } from '../../world'
import { frProspects } from '../sales/prospects'
import { frMemberBilling } from './billing'
import { frMemberContracts } from './contracts'
import { frJoining } from './joining'

/** What the web pages of members and of those who may become one are answered. */
export const frWebAreas: Area[] = [frMemberBilling, frMemberContracts, frJoining, frProspects]
