import { useUserGetSelectableHospitalizationDeclarationsQuery } from '@/api-sdk/be/hospitalizations'
import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import { useUserSevereIllnessesQuery } from '@/api-sdk/be/severeIllnesses'
import { useCurrentUserId } from '@/api-sdk/core'
import { Alert } from '@/design-system'
import { useT } from '../../../typed'

/** Tells a member with a declared stay or a recognised severe illness that the care for it is paid in full. */
export function ContextualCoverage() {
  const t = useT()
  const { data: capabilities } = useCapabilitiesQuery()
  const { data: illnesses } = useUserSevereIllnessesQuery()
  const { data: stays } = useUserGetSelectableHospitalizationDeclarationsQuery(useCurrentUserId())

  const hasIllness = capabilities?.severeIllnesses && !!illnesses?.length
  const hasStay = capabilities?.hospitalization && !!stays?.length
  if (!hasIllness && !hasStay) return null

  const kind = hasStay ? (hasIllness ? 'both' : 'hospitalization') : 'severeIllness'
  const title = t(`app:coverage.contextual.title.${kind}`)
  const values = { reimbursementRate: 100, event: title.toLowerCase() }
  return (
    <Alert
      variant="informative"
      icon={null}
      title={title}
      description={t('app:coverage.contextual.description', values)}
    />
  )
}
