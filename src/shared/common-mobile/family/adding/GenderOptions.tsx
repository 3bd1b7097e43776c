import { Box, SelectOptionItem, VStack } from '@/design-system'
import { StepPage } from '../../screens/StepPage'
import type { Sex } from './feature'
import { useT } from './typed'

const TEXTS = 'userProfile:profile.addDependent.sex'

interface Props {
  isChild: boolean
  onSelect(sex: Sex): void
}

export function GenderOptions({ isChild, onSelect }: Props) {
  const t = useT()
  return (
    <VStack gap="$px12">
      <SelectOptionItem
        testID="female_gender_button"
        decorProps={{ type: 'emoji', visual: 'EmojiconFemale' }}
        title={t(isChild ? `${TEXTS}.girl` : `${TEXTS}.female`)}
        onPress={() => onSelect('F')}
      />
      <SelectOptionItem
        testID="male_gender_button"
        decorProps={{ type: 'emoji', visual: 'EmojiconMale' }}
        title={t(isChild ? `${TEXTS}.boy` : `${TEXTS}.male`)}
        onPress={() => onSelect('M')}
      />
    </VStack>
  )
}

export function GenderPage(props: Props) {
  const t = useT()
  return (
    <StepPage emoji="🌻" title={t(props.isChild ? `${TEXTS}.titleChild` : `${TEXTS}.titlePartner`)}>
      <Box testID="add_dependent_gender">
        <GenderOptions {...props} />
      </Box>
    </StepPage>
  )
}
