import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCareEventsPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { ListHeader, ListItem, ListItemPlaceholder } from '@/design-system'
import { getRowEnd } from '../../../policy/claim/rowEnd'
import { useClaimCase } from '../../../policy/claim/useClaimCase'
import { useOpen, useT } from '../../../typed'

function useHealthEventsBlockQuery(healthProfessionalId: number) {
  const userId = useCurrentUserId()
  const beneficiaries = useBeneficiariesQuery(userId)
  const profile = useInsuranceProfileQuery(userId)
  const cares = useCareEventsPublicQuery(profile.data?.id)
  return {
    careEvents: cares.data?.filter((care) => care.healthProfessionalId === healthProfessionalId),
    beneficiaries: beneficiaries.data,
    isInitialLoading: beneficiaries.isLoading || profile.isLoading || cares.isLoading,
  }
}

export function HealthProfessionalCareEvents({
  healthProfessional,
}: {
  healthProfessional: HealthProfessional
}) {
  const t = useT()
  const open = useOpen()
  const claimCase = useClaimCase()
  const { careEvents, beneficiaries, isInitialLoading } = useHealthEventsBlockQuery(healthProfessional.id)
  if (isInitialLoading)
    return (
      <>
        <ListHeader title={t('app:healthProfessionalCareEvents.title.placeholder')} />
        <ListItemPlaceholder />
      </>
    )
  if (!beneficiaries || !careEvents?.length) return null
  return (
    <>
      <ListHeader
        title={t('app:healthProfessionalCareEvents.title.withEvents', { numOfEvents: careEvents.length })}
      />
      {careEvents.map((care) => {
        const name = beneficiaries.find(
          (one) => one.insuranceProfileId === care.insuranceProfileId,
        )?.firstName
        return (
          <ListItem
            key={care.id}
            title={t('app:healthProfessionalCareEvents.listItem.title', { careDate: care.careDate })}
            subtitle={name && t('app:healthProfessionalCareEvents.listItem.subtitle', { name })}
            optionProps={getRowEnd(care, claimCase, t)}
            onPress={open('CareEventDetail', { careEventId: care.id }, { link: 'open_care_event' })}
          />
        )
      })}
    </>
  )
}
