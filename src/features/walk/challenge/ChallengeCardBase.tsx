import { BaseText, Box, Button, Card } from '@/design-system'

interface Props {
  overtitle?: string
  title: string
  cta?: string
  onCTA?(): void
  /** On the card itself. */
  onPress?(): void
}

/** What lies over the end of the path. */
export const ChallengeCardBase = ({ overtitle, title, cta, onCTA, onPress }: Props) => (
  <Card shadow="xl" onPress={onPress}>
    <Box sx={{ alignItems: 'center' }}>
      {overtitle && (
        <BaseText size="$text100" color="$grey700" align="center" sx={{ marginBottom: '$px10' }}>
          {overtitle}
        </BaseText>
      )}
      <BaseText size="$text300" weight="medium" color="$grey800" align="center">
        {title}
      </BaseText>
      {cta && onCTA && (
        <Button onPress={onCTA} sx={{ marginTop: '$px12' }}>
          {cta}
        </Button>
      )}
    </Box>
  </Card>
)
