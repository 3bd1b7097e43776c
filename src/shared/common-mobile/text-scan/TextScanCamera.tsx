import { useIsFocused } from '@react-navigation/native'
import { useCallback, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'
import { useIsBehindLock, useLatest } from '@/foundation/hooks'
import { useLoaded } from '@/foundation/useLoaded'
import type { TextBlock, TextRecognition } from '@/platform/textRecognition'
import { NotAuthorized } from '../papers/choosing/NotAuthorized'
import { useCameraPermission } from '../papers/choosing/useCameraPermission'

const FRAMES_PER_SECOND = 12

interface Props {
  reader: TextRecognition
  /** The view's size and corners. */
  style: ViewStyle
  /** Of the outline in which to hold the text. */
  outline: ViewStyle
  /** Shown without the permission, which the button leads to. */
  refused: { message: string; buttonLabel: string }
  onBlocks(blocks: TextBlock[]): void
  /** There is no camera: the text has to be typed. */
  onUnavailable(): void
  /** Over the picture. */
  children?: ReactNode
  /** Under it. */
  caption?: ReactNode
}

/** A live picture whose text is read on the phone. It rests while its screen is covered or locked. */
export function TextScanCamera(props: Props) {
  const { reader, style, outline, refused, onBlocks, children, caption } = props
  const permission = useCameraPermission()
  const kit = useLoaded(reader.loadCamera)
  const isBehindLock = useIsBehindLock()
  const isInFront = useIsFocused() && !isBehindLock
  const latest = useLatest(props.onUnavailable)
  const onUnavailable = useCallback(() => latest.current(), [latest])

  if (permission === 'denied')
    return (
      // In large letters it is taller than the picture, and would push the way to type off the screen.
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.refused}>
        <NotAuthorized {...refused} />
      </ScrollView>
    )
  return (
    <>
      <View style={[styles.camera, style]}>
        {kit && permission && isInFront && (
          <kit.TextCamera
            framesPerSecond={FRAMES_PER_SECOND}
            onBlocks={onBlocks}
            onUnavailable={onUnavailable}
          />
        )}
        <View style={styles.layer}>
          <View style={[styles.outline, outline]} />
        </View>
        <View style={styles.layer}>{children}</View>
      </View>
      {caption}
    </>
  )
}

const styles = StyleSheet.create({
  camera: { overflow: 'hidden', backgroundColor: 'black' },
  refused: { flexGrow: 1 },
  layer: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
  outline: { borderWidth: 3, borderColor: 'white' },
})
