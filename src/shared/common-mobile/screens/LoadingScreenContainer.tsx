import type { ReactNode } from 'react'
import { Screen } from '@/design-system'
import { LoadingScreen } from './LoadingScreen'

interface Props {
  /** The back button, unless given. `null` for a screen that can't be left. */
  leftItem?: ReactNode
  rightItem?: ReactNode
  title?: string
}

/** A screen whose first answer is on its way: its bar already stands. */
export function LoadingScreenContainer({ leftItem = <Screen.BackButton />, rightItem, title }: Props) {
  return (
    <Screen.Container>
      <Screen.Nav leftItem={leftItem} rightItem={rightItem} title={title} alwaysShowTitle />
      <LoadingScreen />
    </Screen.Container>
  )
}
