/*
 * Proposes a talk with the assigned coach and completes the event once the member has booked or
 * written. A booking completes it directly, and the return to this page then closes it. A message
 * is noticed through a change in the conversations' times, since writing takes place on another
 * screen.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ButtonNext, Screen, VStack } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { useOnFocus } from '@/shared/common-mobile/navigation/useOnFocus'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { PersonalizedText } from '../cards/PersonalizedText'
import { HealthProgramCoachAvatarGroup } from '../coach/booking/HealthProgramCoachAvatarGroup'
import { useBookingWithCoach } from '../coach/booking/useBookingWithCoach'
import { useWayToSlots } from '../coach/booking/useWayToSlots'
import { toCoach } from '../destinations'
import { usePostExerciseEvent } from '../events/usePostExerciseEvent'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useProgramConversations } from '../program/useProgramConversations'
import { useT, type ProgramScreen } from '../typed'
import { EventScreen, type ProgramEvent } from './EventScreen'

type Props = ProgramScreen<'HealthProgramPostExerciseAppointment'>

export default function HealthProgramPostExerciseAppointmentScreen({ navigation, route }: Props) {
  return (
    <EventScreen {...route.params} kind="HealthProgramPostExerciseTeleconsultationEventRecord">
      {(page) => <TalkWithCoach {...page} navigation={navigation} />}
    </EventScreen>
  )
}

type TalkProps = ProgramEvent<'HealthProgramPostExerciseTeleconsultationEventRecord'> &
  Pick<Props, 'navigation'>

/** The coach proposes a talk after a day. Without a free hour, or without the wish for one, the member writes. */
function TalkWithCoach({ program, event, leave, navigation }: TalkProps) {
  const t = useT()
  const isMounted = useIsMounted()
  // Without an assigned coach the list is empty and the whole action area stays away.
  const coach = useAssignedCoach(program)
  const coaches = coach ? [coach] : []
  const booking = useBookingWithCoach({ ...program, coaches }, 'afterDay')
  const toSlots = useWayToSlots(program, booking)
  const conversations = useProgramConversations(program)
  const { completeEvent, isEventCompleted } = usePostExerciseEvent(program)

  // A conversation may also be left without a word.
  const messageTimes = conversations.data?.map(({ lastMessageTime }) => lastMessageTime).join()
  // Undefined until the member goes off to write, so changes in the conversations before that
  // count for nothing.
  const [timesBefore, setTimesBefore] = useState<string>()
  // With times "a,b" at the press, a new message in the first conversation gives "c,b", which
  // differs. An empty list gives "", which is not undefined, so a very first conversation is
  // noticed too.
  const hasWritten = timesBefore !== undefined && messageTimes !== timesBefore

  // Whoever returns from the booking, or has written, has nothing left to do here.
  const leaveOnceDone = useEffectEvent(() => {
    if (isEventCompleted(event)) leave()
  })
  const onFocus = useOnFocus()
  // The effect event sees the latest `event` and `leave`, so the subscription needn't be renewed
  // when they change.
  useEffect(() => onFocus(() => leaveOnceDone()), [onFocus])

  // The list may learn of the message only after the member's return.
  const noteMessage = useEffectEvent(() => {
    // While the conversation still covers this page, the event is just marked as done; the focus
    // callback above closes the page on the return.
    completeEvent(event)
    if (navigation.isFocused()) leave()
  })
  // It depends on the flag alone, so further messages don't complete the event again.
  useEffect(() => {
    if (hasWritten) noteMessage()
  }, [hasWritten])

  function book() {
    const step = toSlots(() => {
      // The event is completed before the check, because a booking counts even when this page is
      // gone by then. Only the navigation needs the page.
      completeEvent(event)
      if (!isMounted.current) return
      const eventOfProgram = { programSlug: program.slug, eventSlug: event.slug }
      // The booking lies above this page, so returning here closes it.
      navigation.navigate('HealthProgramPostExerciseAppointment', eventOfProgram)
    })
    // Without a step there is nothing to open, and the page stays as it is.
    if (step) navigation.navigate(...step)
  }

  function write() {
    // Each press takes a new snapshot before it navigates, so what is compared are the times since
    // the latest visit. The button shows only once the conversations are loaded, so the snapshot
    // is a string.
    setTimesBefore(messageTimes)
    navigation.navigate(...toCoach(program, conversations.data?.[0]?.id))
  }

  return (
    <HealthProgramScreenContainer program={program}>
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          centered
          header={<HealthProgramCoachAvatarGroup withIcon coaches={coaches} size="size84" />}
          title={<PersonalizedText program={program}>{event.title}</PersonalizedText>}
          subtitle={<PersonalizedText program={program}>{event.message}</PersonalizedText>}
        />
      </Screen.ScrollView>
      {coach && (
        <Screen.FixedActionArea>
          <VStack gap="$px8">
            {booking.isBookingAvailable && (
              <ButtonNext size="lg" onPress={book}>
                {t('healthProgram:bookingIntro.book')}
              </ButtonNext>
            )}
            {conversations.data ? (
              <ButtonNext size="lg" variant="secondary" onPress={write}>
                {t('healthProgram:postExercise.event.write', { coachName: coach.firstName })}
              </ButtonNext>
            ) : (
              <PendingSection queries={[conversations]} />
            )}
          </VStack>
        </Screen.FixedActionArea>
      )}
    </HealthProgramScreenContainer>
  )
}
