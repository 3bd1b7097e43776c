import { Alert } from '@/design-system'
import { isLeavingPolicy } from '../../policy/coverPeriod'
import { getHeldOption, getOptionNews } from '../../policy/policyOptions'
import { useT } from '../../typed'
import type { OptionOffer } from './choices'

/** What is to come for the member's option. */
export function OptionNews({ offer: { policy, settings } }: { offer: OptionOffer }) {
  const t = useT()
  const option = getHeldOption(settings)
  const coming = option && getOptionNews(option)
  if (!coming) return null
  const optionNumber = option.upgrade?.optionNumber ?? option.optionNumber
  // The end of the cover can't be taken back.
  const news = coming.news === 'ends' && !isLeavingPolicy(policy, option) ? 'endsWithCover' : coming.news
  return (
    <Alert variant="informative" description={t(`app:heldOption.${news}`, { optionNumber, on: coming.on })} />
  )
}
