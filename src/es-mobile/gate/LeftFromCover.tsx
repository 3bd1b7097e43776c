import { useReimbursementRequestsQuery } from '@/api-sdk/es/claims'
import { ListItem, VStack } from '@/design-system'
import { useLoadedQuietly } from '@/foundation/useLoaded'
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
  'RequestIban',
  'TransactionDetails',
]

/** What outlasts the cover, and what was never sent, for whoever has no tab left on which it could stand. */
export function LeftFromCover() {
  const t = useT()
  const open = useOpen()
  const hasAppointments = useHasAppointments()
  const hasClaims = useKept(mayHoldSome(useReimbursementRequestsQuery()))
  const cards = useLoadedQuietly(() => import('../dashboard/cards/CardsRow'))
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
      {cards && <cards.CardsRow />}
      <Unsent kind="authorisation" load={() => import('../dashboard/authorisations/UnsentAuthorisations')} />
    </>
  )
}
