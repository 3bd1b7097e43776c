import type { PresentModule } from '@/api-sdk/be/records/contract'
import { Box, Card, HStack, RadioInput, Text, TextButton, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useOpen, useT } from '../../../typed'
import { mapCoveragesToHealthCoverage } from '../../coverage/catalogue/coverageItem'
import { getIconFromCoverage, useTitleFromCoverages } from '../coverages'

const TEXTS = 'app:profile.addDependent.options'

interface Props {
  option: PresentModule
  isChecked: boolean
  isUpgrade?: boolean
  onPress(): void
}

/** The link stands below the card: a screen reader can't reach a control inside another. */
export function OptionRadioButton({ option, isChecked, isUpgrade, onPress }: Props) {
  const t = useT()
  const open = useOpen()
  const title = useTitleFromCoverages(option.coverages)
  return (
    <VStack gap="$px8">
      <Card role="radio" aria-checked={isChecked} selected={isChecked} onPress={onPress}>
        <VStack gap="$px4">
          <HStack gap="$px8">
            {option.coverages.map(getIconFromCoverage)}
            <Box sx={{ flex: 1 }} />
            <RadioInput checked={isChecked} />
          </HStack>
          <Text weight="medium">{title}</Text>
          {isUpgrade && (
            <Text size="size14" color="grey700">
              {t(`${TEXTS}.upgradeOptionHint`)}
            </Text>
          )}
          {(['partnerPrice', 'childPrice'] as const).map((name) => (
            <Text key={name} size="size14">
              {t(`${TEXTS}.${name}`, { price: formatCentsAmountWithCurrency(option[name]) })}
            </Text>
          ))}
        </VStack>
      </Card>
      <TextButton
        aria-label={`${t(`${TEXTS}.learnMoreCta`)}: ${title}`}
        onPress={open('CoverageSearch', { coverage: mapCoveragesToHealthCoverage(option.coverages) })}
      >
        {t(`${TEXTS}.learnMoreCta`)}
      </TextButton>
    </VStack>
  )
}
