import { loadFlashList } from '@/design-system'
import type { MemberStart } from '@/shared/common-mobile/app/CountryApp'
import { claims } from './dashboard/claims/feature'
import { insuranceTab } from './dashboard/insurance-tab/feature'
import { documents } from './dashboard/papers/sent/feature'
import { prevoyance } from './dashboard/prevoyance/feature'
import { gate } from './gate/feature'

/** The texts check and the web build read this file too: write the two lists and the import out plainly. */
export const memberStart: MemberStart = {
  routes: ['Dashboard', 'InsuranceTab'],
  textsOf: [gate, insuranceTab, claims, documents, prevoyance],
  preload: loadFlashList,
  unseen: () => import('./UnseenWork'),
}
