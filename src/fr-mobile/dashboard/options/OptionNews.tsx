import { Alert } from '@/design-system'
import { getHeldOption, getOptionNews } from '../../policy/policyOptions'
import { policyIsAni } from '../../policy/policyRules'
import { useT } from '../../typed'
import type { OptionOffer } from './choices'

/** What is to come for the member's option. */
export function OptionNews({ offer: { policy, settings } }: { offer: OptionOffer }) {
  const t = useT()
  const option = getHeldOption(settings)
  if (!option) return null
  const coming = getOptionNews(option, policy)
  const { optionNumber } = (coming?.news === 'upgrades' && option.upgrade) || option
  return (
    <>
      {coming && (
        <Alert
          variant="informative"
          description={t(`app:heldOption.${coming.news}`, { optionNumber, on: coming.on })}
        />
      )}
      {/* Whoever leaves a job would end the option to save its price, and can't any more. */}
      {policy.aniStartOn && !policyIsAni(policy) && (
        <Alert
          variant="informative"
          description={t('app:companyCoverageDescription.portabilityFrom', { startDate: policy.aniStartOn })}
        />
      )}
    </>
  )
}
