import type { ReactNode } from 'react'
import { Screen, VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../../typed'

interface Props {
  title?: string
  closesOn?: 'left' | 'right'
  children: ReactNode
}

/** Explains over a form what it asks for. */
export function InfoPage({ title, closesOn = 'left', children }: Props) {
  const t = useT()
  const close = <Screen.BackButton visual="Close" />
  return (
    <ScreenContainer
      title={title}
      navProps={{
        title: t('app:title.help'),
        alwaysShowTitle: true,
        leftItem: closesOn === 'left' ? close : null,
        rightItem: closesOn === 'right' ? close : null,
      }}
    >
      <VStack gap="$px12">{children}</VStack>
    </ScreenContainer>
  )
}
