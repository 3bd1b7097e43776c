import { ServiceButton } from '@/design-system'
import { useFrNavigation } from '../../../typed'
import { useFavoriteAndSuggestedHealthProfessionalsQuery } from '../../care-finder/favorites'
import {
  getFavoriteAndBookableHealthProfessionalFromTag,
  healthProfessionalTagToIconMap,
} from '../../care-finder/specialityTags'

interface Props {
  /** A speciality, as the map's search words it: "Généraliste". */
  tag: string | null | undefined
  subtitle: string
  /** Before the next page opens. What it tells analytics names the page with the button. */
  onPress?(): void
  /** Once the next page has opened. */
  onNavigate?(): void
}

/** The member's own professional of that speciality, if they have one who can be reached. */
export function ProfessionalButton({ tag, subtitle, onPress, onNavigate }: Props) {
  const navigation = useFrNavigation()
  const professionals = useFavoriteAndSuggestedHealthProfessionalsQuery().data
  const professional = getFavoriteAndBookableHealthProfessionalFromTag(professionals, tag)
  if (!professional) return null
  const { id: healthProfessionalId, name, placeOfPracticeId } = professional

  function open() {
    onPress?.()
    navigation.navigate('DoctorDetails', { healthProfessionalId, placeOfPracticeId })
    onNavigate?.()
  }
  return (
    <ServiceButton
      icon="CalendarClock"
      iconGradient="green-to-blue"
      title={name}
      subtitle={subtitle}
      onPress={open}
    />
  )
}

/** The professionals of that speciality on the map. */
export function MapButton({ tag, title, subtitle, onPress, onNavigate }: Props & { title: string }) {
  const navigation = useFrNavigation()

  function open() {
    onPress?.()
    navigation.navigate('KivoMap', { tag: tag ?? undefined })
    onNavigate?.()
  }
  return (
    <ServiceButton
      icon={healthProfessionalTagToIconMap[tag?.toLowerCase() ?? ''] ?? 'MapLocation'}
      iconGradient="yellow-to-orange"
      title={title}
      subtitle={subtitle}
      onPress={open}
    />
  )
}
