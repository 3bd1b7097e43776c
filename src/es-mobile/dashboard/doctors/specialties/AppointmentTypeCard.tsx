import type { SpecialtyTag } from '@/api-sdk/es/medicalNetwork'
import { Icon, ServiceButton, showToast, type ServiceButtonProps } from '@/design-system'
import { dial } from '@/shared/common-mobile/contact-rows/PhoneActionButton'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { useGetUserInsuranceProduct } from '../../../member/enrollments'
import { useOpen, useT } from '../../../typed'
import { setFilters } from '../filters/useDoctorSearchFilters'
import { EMERGENCY_NUMBER, PSYCHOLOGY, type AppointmentType } from './specialties'
import { useNavigateToSearchDoctors } from './usePickSpecialty'

export function AppointmentTypeCard({
  type,
  specialtyTag,
}: {
  type: AppointmentType
  specialtyTag: SpecialtyTag
}) {
  const t = useT()
  const open = useOpen()
  const { isLoggedIn } = useIsLoggedIn()
  const navigateToSearchDoctors = useNavigateToSearchDoctors()

  const askToLogIn = (service: 'teleconsultation' | 'clinic') => () =>
    showToast({ message: t(`app:appointmentTypeScreen.${service}.loginRequiredMessage`), duration: 3000 })
  const { product } = useGetUserInsuranceProduct()
  const openCovered = product ? open('Teleconsultation') : undefined
  const openTeleconsultation = isLoggedIn ? openCovered : askToLogIn('teleconsultation')
  const leavesTheApp = (words: string) => (
    <>
      {words} <Icon visual="ExternalLink" size="size16" variant="grey700" />
    </>
  )
  const nearby = (name: 'emergencyRoomAround' | 'inPerson' | 'inPersonTherapist'): ServiceButtonProps => ({
    title: t(`app:appointmentTypeScreen.${name}.title`),
    subtitle: t(`app:appointmentTypeScreen.${name}.description`),
    icon: 'MapLocation',
    iconGradient: 'yellow-to-orange',
    onPress: () => navigateToSearchDoctors(specialtyTag),
  })

  const cards: Record<AppointmentType, ServiceButtonProps> = {
    teleconsultas: {
      title: t('app:appointmentTypeScreen.teleconsultation.title'),
      subtitle: leavesTheApp(t('app:appointmentTypeScreen.teleconsultation.description')),
      icon: 'VideoHeart',
      iconGradient: 'pink-to-blue',
      onPress: openTeleconsultation,
    },
    virtualClinic: {
      title: t('app:appointmentTypeScreen.clinic.title'),
      subtitle: t('app:appointmentTypeScreen.clinic.description'),
      icon: 'VideoHeart',
      iconGradient: 'blue-to-pink',
      onPress: isLoggedIn ? open('BookingEntrypoint', { sessionType: 'therapy' }) : askToLogIn('clinic'),
    },
    emergencyCallDoctor: {
      title: t('app:appointmentTypeScreen.emergencyCall.title'),
      subtitle: t('app:appointmentTypeScreen.emergencyCall.description'),
      icon: 'Phone',
      iconGradient: 'green-to-blue',
      onPress: () => dial(EMERGENCY_NUMBER),
    },
    emergencyRoomNearby: {
      ...nearby('emergencyRoomAround'),
      onPress() {
        // What was asked of another doctor would hide the nearest room, and so would the place of an earlier search.
        setFilters({ topRated: false, languages: [], selectedLocation: undefined })
        navigateToSearchDoctors(specialtyTag)
      },
    },
    inPerson: nearby(specialtyTag.code === PSYCHOLOGY ? 'inPersonTherapist' : 'inPerson'),
    teleconsultasChat: {
      title: t('app:appointmentTypeScreen.teleconsultationChat.title'),
      subtitle: leavesTheApp(t('app:appointmentTypeScreen.availableInTeleconsultas')),
      icon: 'MedicalChat',
      iconGradient: 'orange-to-pink',
      onPress: openTeleconsultation,
    },
  }
  return cards[type].onPress ? <ServiceButton {...cards[type]} /> : null
}
