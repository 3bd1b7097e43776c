import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { portraitUri } from '@/shared/clinic/portraitUri'

/** Two portraits, of a woman and a man where the team has both. Nothing with fewer than two. */
export function therapistPair(therapists: readonly Pick<MedicalAdmin, 'gender' | 'datoAvatar'>[]) {
  const portraitsOf = (gender: string) =>
    therapists.flatMap((one) => (one.gender === gender && portraitUri(one)) || [])
  const [women, men] = [portraitsOf('female'), portraitsOf('male')]
  const [front, back] = [women[0] ?? men[1], men[0] ?? women[1]]
  return front && back ? { front, back } : undefined
}
