/*
 * Asks for the European shoe size and keeps it through the shared shoe size hook, from which the
 * distance screen later works out the number of steps. The page can't be continued until a size is
 * there.
 */
import { SelectNext, Text } from '@/design-system'
import { useT } from '../../../../typed'
import { SetupPage } from '../SetupPage'
import { useShoeSize, validEuropeanShoeSizes } from './shoeSize'

/**
 * The select works with text, while the size is kept as a number; it is converted in both
 * directions.
 */
const options = validEuropeanShoeSizes.map(String)

/** The foot is the measure with which the member steps back. */
export default function ShoeSizeScreen() {
  const t = useT()
  const [size, setSize] = useShoeSize()
  return (
    <SetupPage
      step="AcuitySetupShoeSize"
      title={t('eyecare:setupShoeSize.title')}
      buttonLabel={t('eyecare:setupShoeSize.continue')}
      disabled={!size}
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
    </SetupPage>
  )
}
