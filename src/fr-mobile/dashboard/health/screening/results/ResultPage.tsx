/*
 * Lays out a page of results: a title, the caller's children in a scroll view, and a fixed area
 * whose button calls what useGoOn gives. The page holds no state, so what it shows follows from
 * its props and the letter size.
 */
import type { ReactNode } from 'react'
import { Button, Screen } from '@/design-system'
import { useHasLargeLetters } from '@/design-system/typography/useHasLargeLetters'
import { Shield } from '@/features/programs/frame/Shield'
import { useGoOn } from '../useGoOn'
import { MaskedTumbit, type Tumbit } from './MaskedTumbit'

interface Props {
  title: string
  subtitle: string
  /**
   * Optional: without it, or with large letters, the fixed area holds the button alone.
   */
  tumbit?: Tumbit
  /** The words of the button that leads on. */
  cta: string
  children: ReactNode
}

/** One page of what the answers tell. */
export function ResultPage({ title, subtitle, tumbit, cta, children }: Props) {
  // Where the button leads is decided in useGoOn, so callers pass only its words.
  const goOn = useGoOn()
  // The rows then need all the room.
  const hasLargeLetters = useHasLargeLetters()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="orange-to-pink-header" />
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={title} subtitle={subtitle} />
        <Screen.Wrapper>{children}</Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow>
        {tumbit && !hasLargeLetters && <MaskedTumbit tumbit={tumbit} />}
        <Shield>
          <Button size="lg" onPress={goOn}>
            {cta}
          </Button>
        </Shield>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
