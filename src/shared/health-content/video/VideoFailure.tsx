/*
 * Lays an alert with a retry button over a film. What a retry does is up to `onRetry`.
 */
import { StyleSheet } from 'react-native'
import { BaseText, Box, Button } from '@/design-system'
import { useT as useShellT } from '@/shared/common-mobile/typed'
import { useT } from '../typed'

/** In the middle of a film that can't play. The way out stays above it. */
export function VideoFailure({ onRetry }: { onRetry(): void }) {
  const t = useT()
  const shellT = useShellT()
  return (
    <Box style={styles.layer}>
      <Box
        role="alert"
        sx={{
          padding: '$px24',
          gap: '$px16',
          borderRadius: '$px24',
          backgroundColor: '$white',
          maxWidth: 360,
        }}
      >
        <BaseText align="center">{t('player:unplayable')}</BaseText>
        <Button onPress={onRetry}>{shellT('app:cta.retry')}</Button>
      </Box>
    </Box>
  )
}

/**
 * The layer covers the whole film and is drawn after the controls. With 'box-none' it takes no
 * touches itself, so the close button beneath can still be pressed.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    padding: 16,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
})
