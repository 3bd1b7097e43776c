import { useCurrentUserId } from '@/api-sdk/core'
import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'
import {
  GlassesRenewalEligibilityChoice as Choice,
  useGlassesRenewalEligibilityMutation,
} from '@/api-sdk/fr/insurance/eyewear'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { Button, VStack } from '@/design-system'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useT, type FrScreen } from '../../../typed'
import { CoveragePage } from '../CoveragePage'

const TEXTS = 'coverageTable:healthGuaranteeDetail.askGlassesRenewalEligibility'

const ANSWERS = [
  ['answer1', Choice.LessThan2Years],
  ['answer2', Choice.MoreThan2Years],
  ['answer3', Choice.FirstTime],
  ['answer4', Choice.Unknown],
] as const

export default function AskGlassesRenewalEligibilityScreen({
  navigation,
}: FrScreen<'AskGlassesRenewalEligibility'>) {
  const t = useT()
  const { trackEvent } = useTracking()
  const profile = useInsuranceProfileQuery(useCurrentUserId())
  const insuranceProfileId = profile.data?.id
  const allowance = useEyewearUserEligibilityQuery()
  const { guard } = useSendGuard()
  const { mutate, isPending } = useGlassesRenewalEligibilityMutation({
    onError: (error) => tellFailure(error, t(`${TEXTS}.failed`)),
  })

  function answer(userChoice: Choice) {
    if (!insuranceProfileId) return undefined
    function onSuccess() {
      trackEvent({
        name: 'button_clicked',
        properties: { name: 'glasses_renewal_eligibility_choice', content: userChoice },
      })
      // What the member remembers neither brings back an allowance that is used up, nor ends one that is there again, as
      // after an early renewal. A no to an order may have another reason, such as a missing link.
      const isUsed = allowance.data?.problem === 'forfait_already_used'
      const isRecent = userChoice === Choice.LessThan2Years
      const isEligible = allowance.data?.canSubmitOrder || (!isRecent && !isUsed)
      if (userChoice === Choice.Unknown) navigation.goBack()
      else navigation.replace('DisplayGlassesRenewalEligibility', { isEligible, isRecent })
    }
    mutate({ insuranceProfileId, userChoice }, { onSuccess, onError: () => navigation.goBack() })
    return DONE
  }

  if (profile.data === undefined || !allowance.data) return <PendingPage queries={[profile, allowance]} />
  return (
    <CoveragePage title={t(`${TEXTS}.title`)} subtitle={t(`${TEXTS}.subtitle`)}>
      <VStack gap="$px12">
        {ANSWERS.map(([text, choice]) => (
          <Button
            key={choice}
            size="lg"
            variant="secondary"
            disabled={isPending || !insuranceProfileId}
            onPress={() => guard(() => answer(choice))}
          >
            {t(`${TEXTS}.${text}`)}
          </Button>
        ))}
      </VStack>
    </CoveragePage>
  )
}
