import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCareEventsPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { ListHeader, ListItem, ListItemPlaceholder, type ListItemOptionProps } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { careTagProps, getProgressTag } from '../../../policy/careProgress'
import { useOpen, useT, type FrT } from '../../../typed'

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

function stateOf({ publicStatus, totalCoveredAmount }: CareEventPublic, t: FrT): ListItemOptionProps {
  const tag = getProgressTag(publicStatus)
  return tag
    ? careTagProps(tag, t)
    : { type: 'text', text: formatCentsAmountWithCurrency(totalCoveredAmount, 2) }
}

export function HealthProfessionalCareEvents({
  healthProfessional,
}: {
  healthProfessional: HealthProfessional
}) {
  const t = useT()
  const open = useOpen()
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
            optionProps={stateOf(care, t)}
            onPress={open('CareEventDetail', { careEventId: care.id }, { link: 'open_care_event' })}
          />
        )
      })}
    </>
  )
}
