import type { ReactNode } from 'react'
import { PageNoticeContext, Screen } from '@/design-system'
import { LoadingScreen } from './LoadingScreen'

interface Props {
  /** The back button, unless given. `null` for a screen that can't be left. */
  leftItem?: ReactNode
  rightItem?: ReactNode
  title?: string
  /** The grey shapes of what is to come, in place of a loader. */
  children?: ReactNode
}

/** A screen whose first answer is on its way: its bar already stands. */
export function LoadingScreenContainer({
  leftItem = <Screen.BackButton />,
  rightItem,
  title,
  children = <LoadingScreen />,
}: Props) {
  return (
    <Screen.Container>
      <PageNoticeContext value={null}>
        <Screen.Nav leftItem={leftItem} rightItem={rightItem} title={title} alwaysShowTitle />
      </PageNoticeContext>
      {children}
    </Screen.Container>
  )
}
