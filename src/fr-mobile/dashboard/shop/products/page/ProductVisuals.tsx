import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { ScrollView } from 'react-native'
import type { ShopImage } from '@/api-sdk/storefront/records'
import { Box, PressArea, useReducedMotion } from '@/design-system'
import { Image } from '@/platform/Image'
import { useT } from '../../../../typed'

export interface VisualsHandle {
  show(url: string): void
}

interface Props {
  ref: Ref<VisualsHandle>
  /** The product's. */
  title: string
  pictures: readonly ShopImage[]
  size: { width: number; height: number }
}

// A browser doesn't say when a swipe has come to rest: a pause this long tells it everywhere.
const REST_MS = 150
const THUMBNAIL = 32

export function ProductVisuals({ ref, title, pictures, size }: Props) {
  const t = useT()
  const animated = !useReducedMotion()
  const strip = useRef<ScrollView>(null)
  const [index, setIndex] = useState(0)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(resting.current), [])

  const goTo = (place: number) => strip.current?.scrollTo({ x: place * size.width, animated })
  useImperativeHandle(ref, () => ({
    show(url) {
      const place = pictures.findIndex((picture) => picture.url === url)
      if (place >= 0) goTo(place)
    },
  }))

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
        {pictures.map(({ url }) => (
          <Image key={url} source={url} style={size} />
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
          {pictures.map(({ url }, place) => {
            const isShown = place === index
            return (
              <PressArea
                key={url}
                aria-label={t('shop:shopProductScreen.picture', {
                  number: place + 1,
                  count: pictures.length,
                })}
                aria-current={isShown}
                onPress={() => goTo(place)}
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
                  <Image source={url} style={{ flex: 1 }} />
                </Box>
              </PressArea>
            )
          })}
        </ScrollView>
      </Box>
    </Box>
  )
}
