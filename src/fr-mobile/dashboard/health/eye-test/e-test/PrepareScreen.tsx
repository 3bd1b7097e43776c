import { AcuityOptotypeDirectionEnum as Direction } from '@/api-sdk/fr/eyecare'
import { BaseText, HStack, Icon, isSmallScreen, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { SetupPage } from '../SetupPage'
import { AcuityRotatingTestOptotype } from './AcuityRotatingTestOptotype'

const guides = [
  [Direction.Right, 'right'],
  [Direction.Left, 'left'],
  [Direction.Down, 'down'],
  [Direction.Up, 'up'],
] as const

/** The four words that the phone understands. */
export default function PrepareScreen() {
  const t = useT()
  return (
    <SetupPage
      step="AcuityPrepareRotatingTest"
      title={t('eyecare:prepareRotatingTest.title')}
      subtitle={t('eyecare:prepareRotatingTest.subtitle')}
      buttonLabel={t('eyecare:prepareRotatingTest.continue')}
    >
      <VStack gap={isSmallScreen ? '$px4' : '$px8'}>
        {guides.map(([direction, word]) => (
          <HStack key={word} gap="$px24" sx={{ flexWrap: 'wrap', alignItems: 'center' }}>
            <AcuityRotatingTestOptotype
              direction={direction}
              size={1}
              width={80}
              label={t(`eyecare:prepareRotatingTest.picture.${word}`)}
            />
            <Icon visual="ArrowRightAlt" color="grey600" />
            <BaseText size="size24" weight="medium">
              {t(`eyecare:prepareRotatingTest.${word}`)}
            </BaseText>
          </HStack>
        ))}
      </VStack>
    </SetupPage>
  )
}
