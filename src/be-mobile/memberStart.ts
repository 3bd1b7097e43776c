import { loadFlashList } from '@/design-system'
import type { MemberStart } from '@/shared/common-mobile/app/CountryApp'
import { familyNotices } from './dashboard/family/notices/feature'
import { home } from './dashboard/home/feature'
import { formats } from './formats/feature'
import { gate } from './gate/feature'

/** The texts check and the web build read this file too: write the two lists out plainly. */
export const memberStart: MemberStart = {
  routes: ['Dashboard', 'Home'],
  textsOf: [gate, formats, home, familyNotices],
  preload: loadFlashList,
}
