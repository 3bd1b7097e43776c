import { ButtonNext, Screen, VStack } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { PersonalizedText } from '../../cards/PersonalizedText'
import { HealthProgramScreenContainer } from '../../frame/HealthProgramScreenContainer'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useProgramPage } from '../../program/useProgramWithSlug'
import { useT, type ProgramScreen } from '../../typed'
import { useStartProgram, type Appointment } from '../useStartProgram'
import { HealthProgramCoachAvatarGroup } from './HealthProgramCoachAvatarGroup'
import { useBookingWithCoach } from './useBookingWithCoach'
import { useWayToSlots } from './useWayToSlots'

type Props = ProgramScreen<'HealthProgramBookingIntro'>

export default function HealthProgramBookingIntroScreen({ navigation, route }: Props) {
  const { program, queries } = useProgramPage(route.params.programSlug)
  if (!program) return <PendingPage queries={queries} mayBeGone />
  return <BookingIntro program={program} navigation={navigation} />
}

/** Offers an appointment with a coach before the first day. */
function BookingIntro({ program, navigation }: Pick<Props, 'navigation'> & { program: FullHealthProgram }) {
  const t = useT()
  const isMounted = useIsMounted()
  const startProgram = useStartProgram(program)
  const booking = useBookingWithCoach(program, 'joining')
  const toSlots = useWayToSlots(program, booking)
  const { slug: programSlug, coaches, bookingFlow } = program

  const begin = (appointment?: Appointment) => navigation.dispatch(startProgram(appointment))

  function book() {
    const step = toSlots((appointment) => {
      if (!isMounted.current) return
      // The booking lies above this page, so returning here closes it.
      navigation.navigate('HealthProgramBookingIntro', { programSlug })
      begin(appointment)
    })
    if (step) navigation.navigate(...step)
  }

  const askOnceMore = () =>
    navigation.navigate('HealthProgramBookingSkipModal', {
      programSlug,
      callbacks: keepCallbacks({ onBook: book, onSkip: begin }),
    })

  return (
    <HealthProgramScreenContainer program={program}>
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          centered
          header={<HealthProgramCoachAvatarGroup withIcon coaches={coaches} size="size84" />}
          title={bookingFlow && <PersonalizedText program={program}>{bookingFlow.title}</PersonalizedText>}
          subtitle={
            bookingFlow?.subtitle && (
              <PersonalizedText program={program}>{bookingFlow.subtitle}</PersonalizedText>
            )
          }
        />
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <VStack gap="$px8">
          <ButtonNext
            size="lg"
            disabled={!booking.bookableMedicalAdmins.length}
            progress={booking.isLoading}
            onPress={book}
          >
            {bookingFlow?.bookingCta || t('healthProgram:bookingIntro.book')}
          </ButtonNext>
          <ButtonNext size="lg" variant="plain" onPress={askOnceMore}>
            {t('healthProgram:bookingIntro.later')}
          </ButtonNext>
        </VStack>
      </Screen.FixedActionArea>
    </HealthProgramScreenContainer>
  )
}
