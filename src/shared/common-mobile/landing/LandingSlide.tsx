/*
 * Draws one slide as a card with an icon, its words and a button to go on. `isShown` comes from
 * the parent and does two things: it takes a waiting slide out of reach, and it moves the focus to
 * the words once the slide's turn comes. The slide holds no position of its own and only reports
 * the press through `onNext`.
 */
import { useEffect, useRef, type ReactNode } from 'react'
import type { View } from 'react-native'
import { Box, Button, Heading, Icon, Text, type GradientName, type IconName } from '@/design-system'
import { moveFocus } from '@/platform/focus'
import { useT } from '../typed'
import { outOfReach } from './outOfReach'

export interface LandingPage {
  icon: { visual: IconName; variant: GradientName }
  title: string
  message: ReactNode
}

interface LandingSlideProps {
  page: LandingPage
  isShown: boolean
  onNext(): void
}

export function LandingSlide({ page: { icon, title, message }, isShown, onNext }: LandingSlideProps) {
  const t = useT()
  // Title and message form one accessible element, so they are read out together. Its `tabIndex`
  // of -1 lets code focus it while the Tab key passes it by.
  const words = useRef<View>(null)
  // The button that led here has just gone.
  useEffect(() => (isShown ? moveFocus(words.current) : undefined), [isShown])

  // A slide that isn't shown still takes up its full width, because the slideshow moves its row by
  // whole widths.
  return (
    <Box {...outOfReach(!isShown)} sx={{ width: '100%', paddingHorizontal: 16, alignItems: 'center' }}>
      <Box
        sx={{
          flexGrow: 1,
          width: '100%',
          maxWidth: 480,
          padding: 19,
          paddingTop: 31,
          borderWidth: 1,
          borderColor: 'grey100',
          borderRadius: 20,
          backgroundColor: 'white',
          shadowPreset: 'sm',
        }}
      >
        <Icon {...icon} size="size40" sx={{ marginLeft: -3, marginBottom: 16 }} />
        <Box
          ref={words}
          accessible
          tabIndex={-1}
          sx={{ flexGrow: 1, marginBottom: 32, outlineWidth: 0, outlineStyle: 'solid' }}
        >
          <Heading variant="md" marginBottom={8}>
            {title}
          </Heading>
          <Text color="grey800">{message}</Text>
        </Box>
        <Button size="lg" onPress={onNext}>
          {t('commonMobile:landing.cta.next')}
        </Button>
      </Box>
    </Box>
  )
}
