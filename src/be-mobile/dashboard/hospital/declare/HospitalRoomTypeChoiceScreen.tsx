import { SelectOptionItem } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'
import { useHospitalStep } from './context'

const ROOMS = [
  ['single', '👤'],
  ['multi', '👥'],
  ['home', '🏠'],
  ['unknown', '🤔'],
] as const

export default function HospitalRoomTypeChoiceScreen() {
  const t = useT()
  const { answers, goOn } = useHospitalStep()
  return (
    <StepPage
      title={t('app:hospitalRoomTypeChoice.title')}
      subtitle={t('app:hospitalRoomTypeChoice.subtitle')}
    >
      {ROOMS.map(([roomType, visual]) => (
        <SelectOptionItem
          key={roomType}
          title={t(`app:hospitalization.room.${roomType}`)}
          decorProps={{ type: 'emoji', visual }}
          selected={roomType === answers.roomType}
          onPress={() => goOn({ roomType })}
        />
      ))}
    </StepPage>
  )
}
