import {
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react'
import { ScrollView } from 'react-native'
import { Box, PressArea, useReducedMotion } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useT } from '../../../../typed'

export interface VisualsHandle {
  show(place: number): void
}

interface Props {
  ref?: Ref<VisualsHandle>
  /** The product's. */
  title: string
  /** Each with a key. It fills its box, which is a page or a thumbnail. */
  pictures: readonly ReactElement[]
  size: { width: number; height: number }
  /** The place of the picture that shows first. */
  start?: number
  /** By its thumbnail. */
  onPick?(): void
  /** Its thumbnail was held. */
  onHold?(place: number): void
  /** Stands after the thumbnails. */
  children?: ReactNode
}

// A browser doesn't say when a swipe has come to rest: a pause this long tells it everywhere.
const REST_MS = 150
export const THUMBNAIL = 32

/** A product's pictures, page by page, with a thumbnail for each. */
export function ProductVisuals({ ref, title, pictures, size, start = 0, ...props }: Props) {
  const { onPick, onHold, children } = props
  const t = useT()
  const animated = !useReducedMotion()
  const strip = useRef<ScrollView>(null)
  const [index, setIndex] = useState(start)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(resting.current), [])

  const goTo = (place: number) => strip.current?.scrollTo({ x: place * size.width, animated })
  useImperativeHandle(ref, () => ({ show: goTo }))

  // A page is as wide as the window, which may be turned.
  const shown = useLatest(index)
  useLayoutEffect(() => {
    strip.current?.scrollTo({ x: shown.current * size.width, animated: false })
  }, [size.width, shown])

  function followScroll(offset: number) {
    clearTimeout(resting.current)
    const place = Math.min(Math.max(Math.round(offset / size.width), 0), pictures.length - 1)
    resting.current = setTimeout(() => setIndex(place), REST_MS)
  }

  return (
    <Box>
      <ScrollView
        ref={strip}
        role="group"
        aria-label={t('shop:shopProductScreen.pictures', { title })}
        tabIndex={0}
        horizontal
        pagingEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => followScroll(nativeEvent.contentOffset.x)}
      >
        {pictures.map((picture) => (
          <Box key={picture.key} style={size}>
            {picture}
          </Box>
        ))}
      </ScrollView>
      <Box
        sx={{ position: 'absolute', bottom: '$px8', left: 0, right: 0 }}
        style={{ pointerEvents: 'box-none' }}
      >
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={{ flexGrow: 0 }}
          contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}
        >
          {pictures.map((picture, place) => {
            const isShown = place === index
            return (
              <PressArea
                key={picture.key}
                aria-label={t('shop:shopProductScreen.picture', {
                  number: place + 1,
                  count: pictures.length,
                })}
                aria-current={isShown}
                onPress={() => {
                  onPick?.()
                  goTo(place)
                }}
                onLongPress={onHold && (() => onHold(place))}
                sx={{ padding: 6 }}
              >
                <Box
                  sx={{
                    width: THUMBNAIL,
                    height: THUMBNAIL,
                    borderRadius: THUMBNAIL / 2,
                    borderWidth: isShown ? 2 : 1,
                    borderColor: isShown ? 'action500' : 'grey200',
                    backgroundColor: 'white',
                    overflow: 'hidden',
                  }}
                >
                  {picture}
                </Box>
              </PressArea>
            )
          })}
          {children}
        </ScrollView>
      </Box>
    </Box>
  )
}
