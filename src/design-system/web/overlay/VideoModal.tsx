/*
 * Shows a film in a centred box while the address's `video` parameter equals `name`. The box stays
 * in its container also when closed, hidden by `sliding`; just the player in it comes and goes, so
 * a closed overlay plays nothing. Escape arrives through PageOverlay's key listener or through the
 * browser's CloseWatcher, and both end in the same change of the address.
 */
import { use, useEffect, type Ref } from 'react'
import { StyleSheet, useWindowDimensions, type View } from 'react-native'
import { useLatest } from '@/foundation/hooks'
import { Video } from '@/platform/video'
import { MotionView } from '../../motion/MotionView'
import { colors } from '../../tokens/colors'
import { shadows } from '../../tokens/shadows'
import { useResponsiveBreakpoints } from '../layout/useResponsiveBreakpoints'
import { Backdrop } from './Backdrop'
import { ModalQueryParamsContext } from './ModalQueryParamsContext'
import { PageOverlay } from './PageOverlay'
import { sliding, useIsThere } from './sliding'
import { useOverlayTexts } from './texts'

const RATIO = 16 / 9

export interface VideoModalProps {
  /** It is open while the page's address names it. */
  name: string
  url: string
  ref?: Ref<View>
}

/** A film's own controls keep their keys from the page, but the browser still tells of Escape by this. */
function useCloseWatcher(isOpen: boolean, onClose: () => void) {
  // The caller passes a new function in each render. Reading the latest one through this keeps the
  // effect from destroying and rebuilding the watcher every time.
  const close = useLatest(onClose)
  useEffect(() => {
    // Browsers without CloseWatcher are left with the key listener of PageOverlay.
    if (!isOpen || !('CloseWatcher' in window)) return
    const watcher = new CloseWatcher()
    watcher.onclose = () => close.current()
    return () => watcher.destroy()
  }, [isOpen, close])
}

/** Plays one film in the middle of the page. */
export function VideoModal({ name, url, ref }: VideoModalProps) {
  const { video } = useOverlayTexts()
  const { params, setParams, videoContainerId } = use(ModalQueryParamsContext)
  // Hides the global `window` within this component.
  const window = useWindowDimensions()
  const share = useResponsiveBreakpoints().lg ? 1 : 0.8
  // The largest 16:9 box that fits. With `lg`, a window of 1280 × 600 gives min(1280, 1067), so
  // about 1067 × 600; without it, 800 × 900 gives min(640, 1600), so 640 × 360.
  const width = Math.min(share * window.width, RATIO * window.height)
  const isOpen = params.video === name
  const isThere = useIsThere(isOpen)
  const hide = () => setParams({ video: undefined })
  useCloseWatcher(isOpen, hide)
  return (
    <PageOverlay containerId={videoContainerId} isOpen={isOpen} onClose={hide} label={video}>
      <MotionView
        ref={ref}
        style={[styles.box, { width, height: width / RATIO }, sliding(isOpen, [{ translateY: 60 }], 300)]}
      >
        {isThere && <Video uri={url} label={video} autoPlay contentFit="cover" style={{ flex: 1 }} />}
      </MotionView>
      {isOpen && <Backdrop opacity={0.2} onClose={hide} />}
    </PageOverlay>
  )
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    inset: 0,
    margin: 'auto',
    zIndex: 1,
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: colors.grey900,
    ...shadows.md,
  },
})
