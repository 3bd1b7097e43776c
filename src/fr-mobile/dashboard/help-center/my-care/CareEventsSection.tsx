import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCareEventsPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useT } from '../../../typed'
import { hasCaresFromMultipleBeneficiaries } from '../../claims/careEventRules'
import { CareEventItem } from './CareEventItem'
import { PickForHelpPage } from './PickForHelpPage'

/** All claims of the family, as the server orders them. */
export function CareEventsSection({ content }: { content: string }) {
  const t = useT()
  const userId = useCurrentUserId()
  const profile = useInsuranceProfileQuery(userId)
  const careEvents = useCareEventsPublicQuery(profile.data?.id)
  const family = useBeneficiariesQuery(userId)
  const hasMultipleBeneficiaries = hasCaresFromMultipleBeneficiaries(listedSoFar(careEvents.data))
  return (
    <PickForHelpPage
      content={content}
      title={t('app:careEventsSection.title')}
      // Without insurance there are no claims to wait for.
      items={profile.data === null ? [] : family.data && careEvents.data}
      queries={[profile, careEvents, family]}
      emptyText={t('helpCenter:helpArticleScreen.noReimbursements.title')}
      renderItem={(careEvent) => (
        <CareEventItem
          careEvent={careEvent}
          beneficiaries={listedSoFar(family.data)}
          hasMultipleBeneficiaries={hasMultipleBeneficiaries}
        />
      )}
    />
  )
}
