import { AcuityOptotypeDirectionEnum as Direction } from '@/api-sdk/fr/eyecare'
import { BaseText, Button, HStack, Icon, isSmallScreen, VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { HelpButton } from '../help/HelpButton'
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
  const { goOn } = useAcuityContext()
  return (
    <StepPage
      title={t('eyecare:prepareRotatingTest.title')}
      subtitle={t('eyecare:prepareRotatingTest.subtitle')}
      rightItem={<HelpButton />}
      footer={
        <Button size="lg" onPress={() => goOn('AcuityPrepareRotatingTest')}>
          {t('eyecare:prepareRotatingTest.continue')}
        </Button>
      }
    >
      <VStack gap={isSmallScreen ? undefined : '$px8'}>
        {guides.map(([direction, word]) => (
          <HStack key={word} gap="$px24" sx={{ alignItems: 'center' }}>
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
    </StepPage>
  )
}
