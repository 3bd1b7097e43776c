import { useHealthCoverageQuery } from '@/api-sdk/be/cover'
import { SelectOptionItem } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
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
  const cover = useHealthCoverageQuery(answers.dependent?.user.id)
  const isHeldBack = useHoldBack(!cover.data && cover.isFetching)
  if (isHeldBack) return <LoadingScreenContainer />

  const contribution = cover.data?.hospitalization && cover.data.personalContributionInCents
  return (
    <StepPage
      title={t('app:hospitalRoomTypeChoice.title')}
      subtitle={
        contribution
          ? t('app:hospitalRoomTypeChoice.subtitleWithContribution', {
              amount: formatCentsAmountWithCurrency(contribution),
            })
          : t('app:hospitalRoomTypeChoice.subtitle')
      }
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
