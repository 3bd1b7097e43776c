import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { portraitUri } from '@/shared/clinic/portraitUri'
import { readGender } from '@/shared/clinic/team/names'

/** Two portraits, of a woman and a man where the team has both. Nothing with fewer than two. */
export function therapistPair(therapists: readonly Pick<MedicalAdmin, 'gender' | 'datoAvatar'>[]) {
  const portraitsOf = (gender: 'F' | 'M') =>
    therapists.flatMap((one) => (readGender(one.gender) === gender && portraitUri(one)) || [])
  const [women, men] = [portraitsOf('F'), portraitsOf('M')]
  const [front, back] = [women[0] ?? men[1], men[0] ?? women[1]]
  return front && back ? { front, back } : undefined
}
