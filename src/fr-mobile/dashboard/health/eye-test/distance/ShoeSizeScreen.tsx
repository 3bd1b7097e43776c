import { Button, SelectNext, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { HelpButton } from '../help/HelpButton'
import { useShoeSize, validEuropeanShoeSizes } from './shoeSize'

const options = validEuropeanShoeSizes.map(String)

/** The foot is the measure with which the member steps back. */
export default function ShoeSizeScreen() {
  const t = useT()
  const { goOn } = useAcuityContext()
  const [size, setSize] = useShoeSize()
  return (
    <StepPage
      title={t('eyecare:setupShoeSize.title')}
      rightItem={<HelpButton />}
      footer={
        <Button size="lg" disabled={!size} onPress={() => goOn('AcuitySetupShoeSize')}>
          {t('eyecare:setupShoeSize.continue')}
        </Button>
      }
    >
      <Text color="grey800" sx={{ marginBottom: '$px16' }}>
        {t('eyecare:setupShoeSize.description')}
      </Text>
      <SelectNext
        label={t('eyecare:setupShoeSize.fieldLabel')}
        placeholder="35"
        options={options}
        value={size ? String(size) : null}
        onChange={(chosen) => setSize(Number(chosen))}
      />
      <Text size="size14" color="grey700">
        {t('eyecare:setupShoeSize.fieldExplanation')}
      </Text>
    </StepPage>
  )
}
