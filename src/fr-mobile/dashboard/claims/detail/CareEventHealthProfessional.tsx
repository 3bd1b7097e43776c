import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { A } from '@/design-system'
import { getHealthProfessionalDisplayName } from '../../care-finder/professionalRules'
import type { Open } from '../../../typed'

interface Props {
  healthProfessional: HealthProfessional
  open: Open
}

export function CareEventHealthProfessional({ healthProfessional, open }: Props) {
  const onPress = open('DoctorDetails', {
    healthProfessionalId: healthProfessional.id,
    placeOfPracticeId: null,
  })
  return (
    <A size="size16" onPress={onPress}>
      {getHealthProfessionalDisplayName(healthProfessional)}
    </A>
  )
}
