import { Box, Button, HStack, List } from '@/design-system'
import { useT } from '../../../typed'

interface Props {
  frequentSearches: readonly string[]
  onChoose(text: string): void
}

export function FrequentSearches({ frequentSearches, onChoose }: Props) {
  const t = useT()
  return (
    <Box>
      <List.Divider title={t('helpCenter:search.frequentSearch.title')} />
      <HStack gap="$px8" sx={{ flexWrap: 'wrap' }}>
        {frequentSearches.map((text) => (
          <Button key={text} variant="secondary" size="sm" onPress={() => onChoose(text)}>
            {text}
          </Button>
        ))}
      </HStack>
    </Box>
  )
}
