import { useEffect, useRef } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCareEventsPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useReimbursementsQuery } from '@/api-sdk/fr/insurance/reimbursements'
import { Screen, Text } from '@/design-system'
import { CrashScreen } from '@/shared/common-mobile/screens/CrashScreen'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { Logger } from '@/foundation/logger'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT, type FrScreen } from '../../../typed'
import { CareEventListItem } from '../CareEventListItem'
import { useClaimFlags } from '../useClaimFlags'

/** The claims that one transfer paid. With only one, it gives its place to that claim. */
export default function CareEventDetailListScreen({ navigation, route }: FrScreen<'CareEventDetailList'>) {
  const { reimbursementId, showTotals } = route.params
  const t = useT()
  const { trackEvent } = useTracking()
  const flags = useClaimFlags()
  const userId = useCurrentUserId()
  const profile = useInsuranceProfileQuery(userId)
  const beneficiaries = useBeneficiariesQuery(userId)
  // A notification tells of a transfer that the saved list may not know yet.
  const careEvents = useCareEventsPublicQuery(profile.data?.id, { staleTime: 0 })
  const transfer = useReimbursementsQuery(userId, { staleTime: 0 }).data?.find(
    ({ id }) => id === reimbursementId,
  )

  const matches = careEvents.data?.filter(({ reimbursementIds }) =>
    reimbursementIds?.includes(reimbursementId),
  )
  const onlyId = matches?.length === 1 ? matches[0]?.id : undefined
  const isUnknown = matches?.length === 0 && careEvents.isFetchedAfterMount

  const hasRedirected = useRef(false)
  useEffect(() => {
    if (onlyId === undefined || hasRedirected.current) return
    hasRedirected.current = true
    navigation.replace('CareEventDetail', { careEventId: onlyId })
  }, [navigation, onlyId])

  useEffect(() => {
    if (isUnknown) Logger.warn("Reimbursement notification didn't match any care events", { reimbursementId })
  }, [isUnknown, reimbursementId])

  function openCareEvent({ id }: { id: number }) {
    trackEvent({ name: 'link_clicked', properties: { name: 'open_care_event' } })
    navigation.replace('CareEventDetail', { careEventId: id })
  }

  const failed = [profile, careEvents].find(({ isError }) => isError)
  if (failed && !matches?.length) return <CrashScreen onRetry={() => failed.refetch()} />

  const title = t('app:careEventDetailList.title')
  if (!matches || beneficiaries.isPending || (matches.length < 2 && !isUnknown)) {
    return <LoadingScreenContainer title={title} />
  }
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          emojis={['💰']}
          title={title}
          subtitle={
            transfer &&
            t('app:careEventDetailList.amount', { amount: formatCentsAmountWithCurrency(transfer.amount, 2) })
          }
        />
        <Screen.Wrapper>
          {careEvents.isIncomplete && <IncompleteNotice onRetry={careEvents.refetch} />}
          <Text color="grey700">{t(`app:careEventDetailList.${isUnknown ? 'noResult' : 'totals'}`)}</Text>
          {matches.map((careEvent) => (
            <CareEventListItem
              key={careEvent.id}
              {...{ careEvent, flags }}
              beneficiaries={beneficiaries.data}
              showTotal={showTotals}
              onCareEventPress={openCareEvent}
            />
          ))}
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
