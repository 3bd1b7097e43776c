import { Alert } from '@/design-system'
import { MistakeLink } from '@/shared/common-mobile/screens/MistakeLink'
import { getHeldOption, getOptionNews } from '../../policy/policyOptions'
import { policyIsAni } from '../../policy/policyRules'
import { useT } from '../../typed'
import { useContactUs } from '../help/support-chat/useContactUs'
import type { OptionOffer } from './choices'

/** What is to come for the member's option. */
export function OptionNews({ offer: { policy, settings } }: { offer: OptionOffer }) {
  const t = useT()
  const contactUs = useContactUs()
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
      {/* To end the option would end both levels. */}
      {coming?.news === 'upgrades' && (
        <MistakeLink
          onWrite={() =>
            contactUs({ page: 'option', initialMessage: t('app:heldOption.keepLevel', { optionNumber }) })
          }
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
