import { Alert } from '@/design-system'
import { getHeldOption, getOptionNews } from '../../policy/policyOptions'
import { useT } from '../../typed'
import type { OptionOffer } from './choices'

/** What is to come for the member's option. */
export function OptionNews({ offer: { policy, settings } }: { offer: OptionOffer }) {
  const t = useT()
  const option = getHeldOption(settings)
  const coming = option && getOptionNews(option, policy)
  if (!coming) return null
  const { news, on } = coming
  const { optionNumber } = (news === 'upgrades' && option.upgrade) || option
  return <Alert variant="informative" description={t(`app:heldOption.${news}`, { optionNumber, on })} />
}
