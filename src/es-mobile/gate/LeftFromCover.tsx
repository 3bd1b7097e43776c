import { ListItem, Text, VStack, type IconName } from '@/design-system'
import { useLoadedQuietly } from '@/foundation/useLoaded'
import { useOpenWaiting } from '@/shared/common-mobile/navigation/openLater'
import { resetFilters } from '../dashboard/doctors/filters/useDoctorSearchFilters'
import { UpcomingAppointments } from '../dashboard/health/UpcomingAppointments'
import { useGetUserInsuranceProduct, useIsInNetwork } from '../member/enrollments'
import { useHasClaims } from '../member/reimbursementAccess'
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
  'Authorizations',
  'PostCare',
  'TravelAssistance',
  'Teleconsultation',
]

/** What outlasts the cover, and what was never sent, for whoever has no tab left on which it could stand. */
export function LeftFromCover() {
  const t = useT()
  const open = useOpen()
  const searchNetwork = open('MedicalNetworkSearch')
  const hasAppointments = useHasAppointments()
  const hasClaims = useHasClaims()
  const cards = useLoadedQuietly(() => import('../dashboard/cards/CardsRow'))
  const { product } = useGetUserInsuranceProduct()
  const isInNetwork = useIsInNetwork()
  const assistance = useLoadedQuietly(() => import('../dashboard/coverage/travel/TravelAssistanceRow'))
  useOpenWaiting(true, OUTLASTING)

  const row = (title: string, visual: IconName, onPress: (() => void) | undefined) => (
    <ListItem title={title} decorProps={{ type: 'icon', visual, size: 'size32' }} onPress={onPress} />
  )
  function searchAnew() {
    // As from the tab: an emergency room near the last search's place may be far from here.
    resetFilters()
    searchNetwork?.()
  }
  return (
    <>
      {/* It may end with the month, and only we know the day. What is booked for later would be theirs to pay. */}
      {product && <Text>{t('app:accountWithoutCover.askBefore')}</Text>}
      {hasAppointments && (
        <VStack gap="$px16">
          <UpcomingAppointments />
        </VStack>
      )}
      <Unsent kind="claim" load={() => import('../dashboard/claims/UnsentClaims')} />
      {/* Some may still await their money, or an account to pay it into. While the cover runs, more can follow. */}
      {hasClaims && row(t('app:tabIconLabelReimbursement'), 'Piggy', open('ReimbursementsList'))}
      {cards && <cards.CardsRow />}
      {assistance && <assistance.TravelAssistanceRow />}
      {/* Until the last day they may need a doctor or an emergency room, and a hospital an authorisation. */}
      {product && row(t('app:teleconsultation.title'), 'Camera', open('Teleconsultation'))}
      {isInNetwork && (
        <>
          {row(t('app:homeScreenMedicalNetworkTitle'), 'MapLocation', searchAnew)}
          {row(t('app:authorization.appointmentsPrompt.cta'), 'Document', open('Authorizations'))}
        </>
      )}
      <Unsent kind="authorisation" load={() => import('../dashboard/authorisations/UnsentAuthorisations')} />
    </>
  )
}
