import { Box, Card, IconButton, type CardProps } from '@/design-system'
import { useT } from '../../../../typed'

interface Props extends CardProps {
  /** Names the card to whoever only hears its cross. */
  title: string
  onDismiss?(): void
}

/** A card, and the cross that sends it away. They lie side by side, since a button can't hold another. */
export function DismissibleCard({ title, onDismiss, ...card }: Props) {
  const t = useT()
  return (
    <Box>
      <Card {...card} />
      {onDismiss && (
        <Box sx={{ position: 'absolute', top: '$px16', right: '$px16' }}>
          <IconButton
            visual="Close"
            variant="secondary"
            accessibilityLabel={t('app:forYou.dismiss', { title })}
            onPress={onDismiss}
          />
        </Box>
      )}
    </Box>
  )
}
