import type { MemberStart } from '@/shared/common-mobile/app/CountryApp'
import { documentPicker } from '@/shared/common-mobile/document-picker/feature'
import { gate } from './gate/feature'

/** The texts check and the web build read this file too: write the two lists out plainly. */
export const memberStart: MemberStart = {
  routes: ['Dashboard'],
  textsOf: [gate, documentPicker],
}
