import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Box, Button } from '@/design-system'

interface Props {
  title: string
  onPress(): void
}

/** Lies over the foot of a page: leave room for it at the end of what scrolls. */
export function FloatingChatButton({ title, onPress }: Props) {
  const { bottom } = useSafeAreaInsets()
  return (
    <Box sx={{ position: 'absolute', right: 20, bottom: Math.max(bottom, 20) }}>
      <Button variant="secondary" size="sm" icon="BubbleHeart" onPress={onPress}>
        {title}
      </Button>
    </Box>
  )
}
