import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { Example } from '@/design-system/showcase/Example'
import { DynamicButton } from './DynamicButton'
import { RemoteDoctorCarousel } from './RemoteDoctorCarousel'

const onPress = () => {}
const subtitle = 'Our doctors and specialists will answer you.'
const team = [
  { id: '1', firstName: 'Lina', lastName: 'Morel', medicalSpecialty: 'dietitian', gender: 'female' },
  { id: '2', firstName: 'Marc', lastName: 'Aubry', medicalSpecialty: 'psychologist', gender: 'male' },
] as MedicalAdmin[]

export default function HealthSpecialistsShowcase() {
  return (
    <>
      <Example title="DynamicButton">
        <DynamicButton title="Ask a health specialist" subtitle={subtitle} onPress={onPress} />
      </Example>
      <Example title="DynamicButton: three titles take turns">
        <DynamicButton
          subtitle={subtitle}
          titleVersions={[{ title: 'your sleep?' }, { title: 'your back?' }, { title: 'your skin?' }]}
          onPress={onPress}
        />
      </Example>
      <Example title="RemoteDoctorCarousel: the last tile leads on">
        <RemoteDoctorCarousel
          medicalAdmins={team}
          onMedicalAdminPress={onPress}
          seeMoreLabel="See all"
          onSeeMorePress={onPress}
        />
      </Example>
    </>
  )
}
