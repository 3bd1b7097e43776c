import { isRefusal } from '@/api-sdk/core'
import { useReimbursementRequestsQuery } from '@/api-sdk/es/claims'
import { useGetUserPaymentCard } from '@/api-sdk/es/paymentCard'
import { ListItem, VStack } from '@/design-system'
import { useOpenWaiting } from '@/shared/common-mobile/navigation/openLater'
import { UpcomingAppointments } from '../dashboard/health/UpcomingAppointments'
import { mayHoldSome, useKept } from '../member/keptTabs'
import { Unsent } from '../member/Unsent'
import { useHasAppointments } from '../member/useHasAppointments'
import { useOpen, useT, type EsRouteName } from '../typed'

/** A link or a notification still leads to them. */
const OUTLASTING: EsRouteName[] = [
  'UserBooking',
  'UserVirtualBooking',
  'MedicalChatVideoScreen',
  'ReimbursementsList',
  'TransactionDetails',
]

/** What outlasts the cover, and what was never sent, for whoever has no tab left on which it could stand. */
export function LeftFromCover() {
  const t = useT()
  const open = useOpen()
  const hasAppointments = useHasAppointments()
  const hasClaims = useKept(mayHoldSome(useReimbursementRequestsQuery()))
  const { data: card, error } = useGetUserPaymentCard()
  const hasCard = useKept(Boolean(card ? card.id : error && !isRefusal(error)))
  useOpenWaiting(true, OUTLASTING)

  return (
    <>
      {hasAppointments && (
        <VStack gap="$px16">
          <UpcomingAppointments />
        </VStack>
      )}
      <Unsent kind="claim" load={() => import('../dashboard/claims/UnsentClaims')} />
      {/* Some may still await their money, or an account to pay it into. */}
      {hasClaims && (
        <ListItem
          title={t('app:tabIconLabelReimbursement')}
          decorProps={{ type: 'icon', visual: 'Piggy', size: 'size32' }}
          onPress={open('ReimbursementsList')}
        />
      )}
      {/* It may outlast the job, and can then still be lost. */}
      {hasCard && (
        <ListItem
          title={t('app:cards.title')}
          decorProps={{ type: 'icon', visual: 'Card', size: 'size32' }}
          onPress={open('ProfileCards')}
        />
      )}
      <Unsent kind="authorisation" load={() => import('../dashboard/authorisations/UnsentAuthorisations')} />
    </>
  )
}
