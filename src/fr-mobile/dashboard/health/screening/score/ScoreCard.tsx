/*
 * Shows a score out of 100 beside an emoji, with a title and advice if given. The number is drawn
 * as it comes, without rounding.
 */
import { Box, Card, Emoji, HStack, Text } from '@/design-system'

interface Props {
  icon: string
  /**
   * Its flex pushes the score to the far end. Without a title the score stands at the start.
   */
  title?: string
  score: number
  advice?: string
}

export const ScoreCard = ({ icon, title, score, advice }: Props) => (
  <Card>
    <HStack gap="$px12" sx={{ alignItems: 'flex-start' }}>
      <Emoji visual={icon} size="size40" />
      <Box sx={{ flex: 1 }}>
        <HStack gap="$px12">
          {title && (
            <Text weight="medium" color="grey900" sx={{ flex: 1 }}>
              {title}
            </Text>
          )}
          <Text color="grey800">
            {score}
            <Text color="grey700">{' / 100'}</Text>
          </Text>
        </HStack>
        {advice && (
          <Text size="size14" color="grey800">
            {advice}
          </Text>
        )}
      </Box>
    </HStack>
  </Card>
)
