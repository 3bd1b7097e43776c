import { useCurrentUserId } from '@/api-sdk/core'
import { useHealthProfessionalQuery } from '@/api-sdk/fr/healthProfessionals'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCareEventsPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { Box, capitalize, ListDivider, Screen } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { CareEventHealthProfessional } from '../detail/CareEventHealthProfessional'
import { CareEventListItem } from '../CareEventListItem'
import { getCareEventBeneficiaryFirstName } from '../careEventRules'
import { useClaimFlags } from '../useClaimFlags'

export default function CareVisitDetailScreen({ route }: FrScreen<'CareVisitDetail'>) {
  const { label, emoji } = route.params
  const [first] = route.params.careEvents
  const t = useT()
  const open = useOpen()
  const flags = useClaimFlags()
  const userId = useCurrentUserId()
  const latest = useCareEventsPublicQuery(useInsuranceProfileQuery(userId).data?.id).data
  const careEvents = route.params.careEvents.map((one) => latest?.find(({ id }) => id === one.id) ?? one)
  const household = useBeneficiariesQuery(userId)
  const professional = useHealthProfessionalQuery(first.healthProfessionalId)
  // After a failure the cares are still shown, without the names.
  if (household.isLoading || professional.isLoading) return <LoadingScreenContainer />

  const firstName = getCareEventBeneficiaryFirstName({ careEvent: first, beneficiaries: household.data })
  const { careDate } = first
  const dearestFirst = [...careEvents].sort(
    (a, b) =>
      b.totalSpentAmount - a.totalSpentAmount || a.careEventDisplayPriority - b.careEventDisplayPriority,
  )
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={label} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          title={label}
          emojis={emoji.match(ONE_EMOJI) ?? []}
          subtitle={
            firstName
              ? t('app:careEventDetail.dateHeader', { careDate, firstName: capitalize(firstName) })
              : t('app:careEventListItem.subtitle.withoutName', { careDate })
          }
          footer={
            professional.data?.name ? (
              <Box sx={{ marginTop: '$px4' }}>
                <CareEventHealthProfessional healthProfessional={professional.data} open={open} />
              </Box>
            ) : null
          }
        />
        <Screen.Wrapper>
          <ListDivider title={t('frShared:careVisitDetail.relatedCares', { amount: careEvents.length })} />
          {dearestFirst.map((careEvent) => (
            <CareEventListItem
              key={careEvent.id}
              {...{ careEvent, flags }}
              beneficiaries={household.data}
              showTotal={false}
              useCondensedSubtitle
              withDate={false}
              onCareEventPress={open(
                'CareEventDetail',
                { careEventId: careEvent.id },
                { link: 'open_care_event' },
              )}
            />
          ))}
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

/** A character, with the selectors and joined characters that belong to it. */
const ONE_EMOJI = /.(?:\ufe0f|\u200d.)*/gu
