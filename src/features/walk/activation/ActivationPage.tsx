import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { Box, Screen } from '@/design-system'

interface Props {
  title: string
  subtitle?: string
  /** Above the title. */
  picture?: ReactNode
  /** A small picture, where the page is full. */
  emoji?: string
  /** Below the title. */
  children?: ReactNode
  /** The main button. */
  foot?: ReactNode
  /** At the end of the bar. */
  rightItem?: ReactNode
}

/** What the pages of the first steps look like: a picture, what it means, and one way on. */
export function ActivationPage({ title, subtitle, picture, emoji, children, foot, rightItem }: Props) {
  const { height } = useWindowDimensions()
  return (
    <Screen.Container>
      <Screen.Gradient variant="indigo-to-pink-fullscreen" />
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} rightItem={rightItem} />
      <Screen.ScrollView>
        {picture && (
          <Box
            sx={{
              minHeight: Math.round(height * 0.36),
              alignItems: 'center',
              justifyContent: 'center',
              paddingBottom: '$px24',
            }}
          >
            {picture}
          </Box>
        )}
        <Screen.Title centered emojis={emoji ? [emoji] : undefined} title={title} subtitle={subtitle} />
        {children}
      </Screen.ScrollView>
      {foot ? <Screen.FixedActionArea>{foot}</Screen.FixedActionArea> : null}
    </Screen.Container>
  )
}
