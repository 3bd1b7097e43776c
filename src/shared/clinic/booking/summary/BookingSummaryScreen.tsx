/*
 * Shows a chosen slot or an invitation for a last look and books or accepts it, with payment where
 * the member owes one. A sessionId in the offer marks an invitation, and most texts, buttons and
 * checks divide on it. useOffer supplies the offer as it stands now, and useBookingStep carries
 * out the booking and reports how far it is, from which the notices and buttons follow. A finished
 * booking goes to the opener's callback or to the confirmation sheet, while a session found
 * already confirmed leads on to its own page.
 */
import { TherapistBookingSessionType, type TherapistBookingSession } from '@/api-sdk/clinic/bookingRecords'
import { Alert, Button, Screen, VStack } from '@/design-system'
import { datetimeFromString } from '@/foundation/dates'
import { useIsMounted } from '@/foundation/hooks'
import { useNow } from '@/foundation/today'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { StayHere } from '@/shared/common-mobile/navigation/StayHere'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT, type ClinicScreen } from '../../typed'
import { useBookingConfiguration } from '../BookingConfiguration'
import { localizePrice } from '../pricing'
import { useLeadOn } from '../useLeadOn'
import { BookingSummary } from './BookingSummary'
import { CancellationNotice } from './CancellationNotice'
import { useBookingStep } from './useBookingStep'
import { useOffer } from './useSession'

interface Props extends ClinicScreen<'BookingSummary'> {
  /** Books without a press, once. After a failure the button is there. */
  autoValidateBooking?: boolean
}

/**
 * The limit is exclusive: at 10:00 sharp an invitation valid until 10:00 is over. Without a limit
 * of its own it lasts until the session starts. A missing session gives undefined, which is why
 * callers wrap the result in Boolean.
 */
const canBeAccepted = (session: TherapistBookingSession | undefined, now: number) =>
  session &&
  !session.confirmedAt &&
  datetimeFromString(session.validationLimitAt ?? session.startsAt).getTime() > now

/**
 * The text goes into the alert's description, so children are restricted to a string.
 */
const Notice = ({ variant, children }: { variant: 'warning' | 'informative'; children: string }) => (
  <Alert isAnswer highContrast variant={variant} description={children} />
)

export default function BookingSummaryScreen({ navigation, route: { params }, autoValidateBooking }: Props) {
  const t = useT()
  const isMounted = useIsMounted()
  const now = useNow()
  const { CoverBanner } = useBookingConfiguration()
  const { expert, session, query, offer, hasMoved } = useOffer(params)
  // The payment's id is taken out so that slot can be spread into the summary, the callback and
  // the confirmation's params without carrying it along.
  const { sessionId, stripeIntentId: _payment, ...slot } = offer
  const therapistId = expert?.therapistBookingTherapistId ?? ''
  // A running fetch may be about to bring a new limit, so an invitation isn't called over before
  // it ends. One that is gone from the loaded answer counts as over too.
  const isInvitationOver = Boolean(
    sessionId && query.data && !query.isFetching && !canBeAccepted(session, now),
  )

  // An invitation can be booked while it is acceptable and no fetch is running; a new slot needs
  // the therapist's id instead, which is empty until the expert is known.
  const step = useBookingStep(offer, {
    therapistId,
    isOffered: Boolean(sessionId ? canBeAccepted(session, now) && !query.isFetching : therapistId),
    // Nobody accepts by themself a time that they haven't seen.
    autoValidateBooking: autoValidateBooking && !hasMoved,
    // The root state can be undefined while no navigator is ready, and an empty list of routes
    // then stands in for it.
    getRootState: () => rootNavigation.getRootState() ?? { routes: [] },
    // Kept in the route's params, the payment's id goes into useOffer again at the next render.
    // Once the page is unmounted there is no route left to update.
    setIntentId: (stripeIntentId) => isMounted.current && navigation.setParams({ stripeIntentId }),
    // The opener is told even if this page has been closed in the meantime, but the confirmation
    // opens only from a mounted page. The id comes from the booking itself, as a new slot has none
    // beforehand.
    onBooked(bookedId) {
      const opener = callbacksOf(params.callbacks, navigation)
      if (opener) opener.onBooked(slot)
      else if (isMounted.current)
        navigation.navigate('BookingConfirmationModal', { ...slot, sessionId: bookedId })
    },
  })
  const { pricing, isSending, isDone } = step
  // Neither under way nor finished. The warnings wait for this, so that the page doesn't take the
  // effects of its own booking for a lost slot or an invitation that is over.
  const isSettled = !isSending && !isDone

  // The session is confirmed though this page neither is sending nor has finished, so the
  // acceptance didn't come from a booking it has under way or done.
  const isAcceptedElsewhere = Boolean(isSettled && !query.isFetching && session?.confirmedAt)
  // This hook must stay above the early returns below, as React needs the same hooks in each
  // render. Replacing the page keeps Back from returning to a settled invitation.
  useLeadOn(isAcceptedElsewhere, () => sessionId && navigation.replace('UpcomingSession', { sessionId }))

  // Only a load without any data ends in the error page; when a later fetch fails, what was loaded
  // stays on screen.
  if (!query.data && query.isError)
    return (
      <ErrorScreen
        title={t('medicalChat:mobileClinicBooking.summary.errors.notLoaded')}
        message={t('medicalChat:mobileClinicBooking.summary.errors.checkConnection')}
        error={query.error}
        buttonLabel={t('medicalChat:mobileClinicBooking.summary.retry')}
        onPress={query.refetch}
        leftItem={<Screen.BackButton />}
      />
    )
  // The loader also covers the moment until the page has been replaced.
  if (!query.data || isAcceptedElsewhere) return <LoadingScreenContainer />

  const title = t(
    sessionId
      ? 'medicalChat:mobileClinicBooking.summary.invitationTitle'
      : 'medicalChat:mobileClinicBooking.summary.title',
  )
  const price = localizePrice(pricing.price, pricing.currency)
  // Someone who has paid but whose booking failed gets the plain label, so the button doesn't
  // announce a second payment. Sessions covered by the plan get it too.
  const mustPay = pricing.isMemberPaying && !step.isPaid
  const bookLabel = sessionId
    ? t(
        mustPay
          ? 'medicalChat:mobileClinicBooking.summary.payAndAccept'
          : 'medicalChat:mobileClinicBooking.summary.accept',
        { price },
      )
    : t(
        mustPay
          ? 'medicalChat:mobileClinicBooking.summary.payAndBook'
          : 'medicalChat:mobileClinicBooking.summary.book',
        { price },
      )
  // This swaps the booking buttons for a single way back, and it takes precedence over the notice
  // that the time has moved.
  const isGone = isSettled && (step.isSlotTaken || isInvitationOver)
  // Not even who has paid can book without the price, and only its notice asks for it again.
  const showPrice = !isDone && (!step.isPaid || pricing.isError)

  // While sending, StayHere is mounted, the header's back button gets a handler that does nothing,
  // and refusing is disabled, because leaving midway would part the member from a payment or
  // booking still under way.
  return (
    <Screen.Container backgroundColor="white">
      {isSending && <StayHere />}
      <Screen.Nav
        title={title}
        leftItem={<Screen.BackButton onPress={isSending ? () => {} : undefined} />}
        banner={CoverBanner && <CoverBanner />}
      />
      <Screen.ScrollView>
        <Screen.Title title={title} />
        <VStack gap="$px20" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {isGone && (
            <Notice variant="warning">
              {t(
                sessionId
                  ? 'medicalChat:mobileClinicBooking.summary.invitationOver'
                  : 'medicalChat:mobileClinicBooking.summary.slotTaken',
              )}
            </Notice>
          )}
          {isSettled && hasMoved && !isGone && (
            <Notice variant="warning">{t('medicalChat:mobileClinicBooking.summary.moved')}</Notice>
          )}
          {isSettled && (step.isPaid || step.mayBePaid) && (
            <Notice variant="informative">
              {t(
                step.isPaid
                  ? 'medicalChat:mobileClinicBooking.summary.alreadyPaid'
                  : 'medicalChat:mobileClinicBooking.summary.maybePaid',
                { price },
              )}
            </Notice>
          )}
          {step.isAskingBank && (
            <Notice variant="informative">{t('medicalChat:mobileClinicBooking.summary.askingBank')}</Notice>
          )}
          <BookingSummary
            {...slot}
            // Whoever wanted the session for a child sees that it isn't.
            bookedForUser={slot.bookedForUser ?? step.member}
            expertInfo={expert}
            showPrice={showPrice}
          />
          {(slot.sessionType === TherapistBookingSessionType.Therapy || pricing.price > 0) && (
            <CancellationNotice sessionType={slot.sessionType} start={slot.availability.startDate} />
          )}
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        {isGone ? (
          <Button size="lg" onPress={() => navigation.goBack()}>
            {t(
              sessionId
                ? 'medicalChat:mobileClinicBooking.cancelInvite.goBack'
                : 'medicalChat:mobileClinicBooking.summary.otherSlots',
            )}
          </Button>
        ) : (
          <VStack gap="$px8">
            <Button
              size="lg"
              disabled={isSettled && !step.isReady}
              progress={isSending}
              success={isDone}
              onPress={step.run}
            >
              {bookLabel}
            </Button>
            {sessionId ? (
              <Button
                size="lg"
                variant="secondary"
                disabled={!isSettled}
                onPress={() => navigation.navigate('BookingCancelInviteModal', { sessionId })}
              >
                {t('medicalChat:mobileClinicBooking.summary.refuse')}
              </Button>
            ) : null}
          </VStack>
        )}
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
