import { useCurrentUserId } from '@/api-sdk/core'
import { CARE_EVENTS_MISSING_INFO } from '@/api-sdk/fr/enums/careEvents'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { BaseText } from '@/design-system'
import { useT, type Open } from '../../../typed'
import { getMissingInfoItems } from '../../../policy/claim/missingInfo'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'

/** For a claim that lacks the other insurer's statement. Nothing for any other. */
export function SurcoHelpLink({ careEvent, open }: { careEvent: CareEventPublic; open: Open }) {
  const t = useT()
  const isLacking = getMissingInfoItems(careEvent).includes(CARE_EVENTS_MISSING_INFO.surco_mutuelle_decompte)
  const household = useBeneficiariesQuery(useCurrentUserId(), { enabled: isLacking }).data
  const beneficiary = household?.find((one) => one.insuranceProfileId === careEvent.insuranceProfileId)
  if (!isLacking || !beneficiary) return null
  return (
    <BaseText>
      <InlineLink onPress={open('SurcoHelpPage', { beneficiary, careEvent })}>
        {t('app:surcoHelpLink')}
      </InlineLink>
    </BaseText>
  )
}
