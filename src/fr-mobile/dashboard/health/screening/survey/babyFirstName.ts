import { useT } from '../../../../typed'
import { useBabies } from './memberFacts'

/** "Naël", or "vos enfants" when several are under 3. Nothing without any, or while the family loads. */
export function useBabyFirstName() {
  const t = useT()
  const [first, ...others] = useBabies() ?? []
  if (others.length) return t('app:lifestyleScreening.babyCategory.intro.babyFirstNameFallback')
  return first?.firstName || undefined
}
