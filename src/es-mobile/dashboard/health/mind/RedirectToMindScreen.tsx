import { useEffect, useEffectEvent } from 'react'
import { useEnrollmentTypes } from '../../../member/enrollments'
import { useT, type EsScreen } from '../../../typed'
import { PSYCHOLOGY, specialtyName } from '../../doctors/specialties/specialties'

/** Where the exercises' link leads: who has no tab for them finds them on the page about psychology. */
export default function RedirectToMindScreen({ navigation, route }: EsScreen<'RedirectToMindScreen'>) {
  const t = useT()
  const hasTab = useEnrollmentTypes().includes('kivo_dravo')
  const exerciseId = route.params?.exerciseId

  const redirect = useEffectEvent(() => {
    if (hasTab) return navigation.navigate('Wellbeing', { exerciseId })
    const tag = { code: PSYCHOLOGY, name: specialtyName(PSYCHOLOGY, t) }
    navigation.popTo('AppointmentTypeScreen', { tag, exerciseId, isTagFixed: true })
  })
  useEffect(() => redirect(), [])
  return null
}
