import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { showToast } from '@/design-system'
import { shareText } from '@/platform/shareText'
import { translator } from '@/foundation/texts'
import type { FrTextKey } from '../../typed'
import { getPlaceOfPracticeAddress, getPlaceOfPracticeProfession } from './placeRules'
import {
  getHealthProfessionalDisplayName,
  getHealthProfessionalMainPhoneNumber,
  getHealthProfessionalPlaceOfPractice,
  type PlaceSelector,
} from './professionalRules'

export async function shareHealthProfessionalInfo(
  professional: HealthProfessional,
  selector?: PlaceSelector,
) {
  const place = getHealthProfessionalPlaceOfPractice(professional, selector)
  if (!place) return
  const title = getHealthProfessionalDisplayName(professional)
  const lines = [
    title,
    getPlaceOfPracticeProfession(place),
    getPlaceOfPracticeAddress(place),
    getHealthProfessionalMainPhoneNumber(professional, place, true),
  ].filter(Boolean)
  const { wasCopied } = await shareText({ title, message: `\n  ${lines.join('\n  ')}\n    ` })
  if (wasCopied) showToast({ message: translator<FrTextKey>()('app:healthProfessional.copied') })
}
